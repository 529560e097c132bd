import { act, renderHook } from '@testing-library/react-native';
import { openAudioClip } from '../platform/audio-clip/audio-clip';
import { useLoadSound } from './useLoadSound';

jest.useFakeTimers();
jest.mock('../platform/audio-clip/audio-clip', () => ({ openAudioClip: jest.fn() }));
const consoleError = jest.spyOn(console, 'error').mockImplementation();
const clip = { close: () => {} } as ReturnType<typeof openAudioClip>;

test('a sound that fails to load is retried after a second', async () => {
  const statuses = [{ isLoaded: false, error: 'No connection' }, { isLoaded: true }];
  jest.mocked(openAudioClip).mockImplementation((_, onStatus) => {
    setTimeout(() => onStatus(statuses.shift()!));
    return clip;
  });
  const { result } = renderHook(() => useLoadSound('word.mp3'));
  await act(() => jest.advanceTimersByTimeAsync(900));
  expect(result.current.status.isLoaded).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(result.current.status.isLoaded).toBe(true);
  expect(result.current.sound.current).toBe(clip);
});

test('a sound that never loads is requested eleven times, and no more after unmounting', async () => {
  const openClip = jest.mocked(openAudioClip).mockReset().mockReturnValue(clip);
  renderHook(() => useLoadSound('word.mp3'));
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(openClip).toHaveBeenCalledTimes(11);
  expect(consoleError.mock.lastCall).toContain('Error: retried 10 times');
  renderHook(() => useLoadSound('word.mp3')).unmount();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(openClip).toHaveBeenCalledTimes(12);
});
