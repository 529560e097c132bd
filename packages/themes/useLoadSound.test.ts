import { act, renderHook } from '@testing-library/react-native';
import { openClip } from '../platform/clip/clip';
import { useLoadSound } from './useLoadSound';

jest.useFakeTimers();
jest.mock('../platform/clip/clip', () => ({ openClip: jest.fn() }));
const logged = jest.spyOn(console, 'error').mockImplementation();
const clip = { close: () => {} } as ReturnType<typeof openClip>;

test('a sound that fails once can be heard a second later', async () => {
  const answers = [{ isLoaded: false, error: 'No connection' }, { isLoaded: true }];
  jest.mocked(openClip).mockImplementation((_, onStatus) => {
    setTimeout(() => onStatus(answers.shift()!));
    return clip;
  });
  const { result } = renderHook(() => useLoadSound('word.mp3'));
  await act(() => jest.advanceTimersByTimeAsync(900));
  expect(result.current.status.isLoaded).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(result.current.status.isLoaded).toBe(true);
  expect(result.current.sound.current).toBe(clip);
});

test('a sound that never answers is asked for eleven times, and no more once its owner has gone', async () => {
  const asked = jest.mocked(openClip).mockReset().mockReturnValue(clip);
  renderHook(() => useLoadSound('word.mp3'));
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(asked).toHaveBeenCalledTimes(11);
  expect(logged.mock.lastCall).toContain('Error: retried 10 times');
  renderHook(() => useLoadSound('word.mp3')).unmount();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(asked).toHaveBeenCalledTimes(12);
});
