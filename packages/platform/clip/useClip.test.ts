import { renderHook } from '@testing-library/react-native';
import { openClip } from './clip';
import { useClip } from './useClip';

jest.mock('./clip', () => ({ openClip: jest.fn() }));
jest.useFakeTimers();

// After 20 seconds a sound counts as lost, and is asked for again a second later.
test.each([
  [true, 'plays on'],
  [false, 'stays silent where nobody waits for it any more'],
])('a sound that comes at the last moment (comesBack: %s) %s', async (comesBack) => {
  jest.spyOn(console, 'error').mockImplementation();
  const close = jest.fn();
  jest.mocked(openClip).mockReset();
  jest.mocked(openClip).mockImplementation((_, tell) => {
    const coming = setTimeout(tell, 20_500, { isLoaded: true });
    close.mockImplementation(() => clearTimeout(coming));
    return { close } as unknown as ReturnType<typeof openClip>;
  });
  const { result } = renderHook(() => useClip('word.mp3', undefined, { comesBack }));
  void result.current.load();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(openClip).toHaveBeenCalledTimes(1);
  expect(!!result.current.clip.current).toBe(comesBack);
});
