import { renderHook } from '@testing-library/react-native';
import { openAudioClip } from './audio-clip';
import { useAudioClip } from './useAudioClip';

jest.mock('./audio-clip', () => ({ openAudioClip: jest.fn() }));
jest.useFakeTimers();

// A sound that doesn't load within 20 seconds counts as failed, and is requested again a second later.
test.each([
  [true, 'can still be played'],
  [false, 'is closed'],
])('a sound that loads just after the timeout (with retries: %s) %s', async (hasRetries) => {
  jest.spyOn(console, 'error').mockImplementation();
  const close = jest.fn();
  jest.mocked(openAudioClip).mockReset();
  jest.mocked(openAudioClip).mockImplementation((_, onStatus) => {
    const timer = setTimeout(onStatus, 20_500, { isLoaded: true });
    close.mockImplementation(() => clearTimeout(timer));
    return { close } as unknown as ReturnType<typeof openAudioClip>;
  });
  const { result } = renderHook(() => useAudioClip('word.mp3', undefined, { hasRetries }));
  void result.current.load();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(openAudioClip).toHaveBeenCalledTimes(1);
  expect(!!result.current.clip.current).toBe(hasRetries);
});
