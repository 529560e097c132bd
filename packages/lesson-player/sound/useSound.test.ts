import { onlineManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { toast } from '@talkvane/components';
import { openClip } from '../../platform/clip/clip';
import { useReproduced } from './useReproduced';
import { useSound } from './useSound';

jest.useFakeTimers();
jest.mock('../../platform/clip/clip', () => ({ openClip: jest.fn() }));

test('a sound that never comes takes no further try from the next one, and is asked for once online', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const asked: string[] = [];
  jest.mocked(openClip).mockImplementation((source, onStatus) => {
    asked.push(`${source}`);
    const timer = setTimeout(() => onStatus({ isLoaded: false, error: 'No sound' }));
    return { close: () => clearTimeout(timer) } as ReturnType<typeof openClip>;
  });
  const { rerender } = renderHook(useSound, { initialProps: { url: 'first' } });
  const waitAMinute = () => {
    for (let second = 0; second < 60; second++) act(() => jest.advanceTimersByTime(1000));
  };
  waitAMinute();
  rerender({ url: 'second' });
  waitAMinute();
  expect(asked).toEqual([...Array(6).fill('first'), ...Array(6).fill('second')]);
  act(() => onlineManager.setOnline(false));
  act(() => onlineManager.setOnline(true));
  expect(asked.slice(12)).toEqual(['second']);
});

test('a sound that is started but still loads is silent once it is stopped', () => {
  let sounds = false;
  const seek = jest.fn();
  jest.mocked(openClip).mockImplementation((_, onStatus) => {
    // Android's player says that it plays only when it is heard.
    setTimeout(() => onStatus({ isLoaded: true, isPlaying: false }));
    const play = async () => (sounds = true);
    const pause = () => void (sounds = false);
    return { play, pause, seek, close: () => {} } as unknown as ReturnType<typeof openClip>;
  });
  const { result } = renderHook(useSound, { initialProps: { url: 'word' } });
  act(() => jest.runOnlyPendingTimers());
  void result.current.play();
  expect(sounds).toBe(true);
  result.current.stop();
  expect(sounds).toBe(false);
  // That would load it anew.
  expect(seek).not.toHaveBeenCalled();
});

test('one voice is heard at a time, and an answer without a sound leaves it alone', async () => {
  const heard = new Set<unknown>();
  jest.mocked(openClip).mockImplementation((source, onStatus) => {
    void Promise.resolve().then(() => onStatus({ isLoaded: true }));
    const play = async () => !!heard.add(source);
    const pause = () => void heard.delete(source);
    return { play, pause, close: () => {} } as unknown as ReturnType<typeof openClip>;
  });
  const sounds = ['text', 'word', undefined].map((url) => renderHook(() => useSound({ url })));
  await act(async () => {});
  for (const { result } of sounds) await act(() => result.current.listen());
  expect([...heard]).toEqual(['word']);
  await act(() => sounds[0].result.current.play());
  expect([...heard]).toEqual(['text']);
});

type Tell = Parameters<typeof openClip>[1];

test('a voice that comes back after a failure is as slow as before', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const setRate = jest.fn();
  let tell!: Tell;
  jest.mocked(openClip).mockImplementation((_, hear) => {
    tell = hear;
    return { setRate, pause: () => {}, close: () => {} } as unknown as ReturnType<typeof openClip>;
  });
  const { result } = renderHook(useSound, { initialProps: { url: 'word' } });
  act(() => tell({ isLoaded: true }));
  expect(setRate).not.toHaveBeenCalled();
  act(() => result.current.toggleSlow());
  act(() => tell({ isLoaded: false, error: 'No sound' }));
  setRate.mockClear();
  act(() => jest.advanceTimersByTime(1000));
  act(() => tell({ isLoaded: true }));
  expect(setRate.mock.calls).toEqual([[0.8]]);
});

test.each([
  ['comes before the sound', ['press', 'loaded'], true, 1, 0],
  ["asks for what can't be had", ['press', 'lost'], true, 0, 1],
  ['a phone refuses during a call', ['loaded', 'press'], false, 1, 1],
  ['is taken back at once', ['loaded', 'press', 'pause'], false, 1, 0],
] as const)('a press that %s is answered', async (_, steps, isLet, plays, messages) => {
  jest.spyOn(console, 'error').mockImplementation();
  const show = jest.spyOn(toast, 'show').mockReset();
  const play = jest.fn(async () => isLet);
  let tell!: Tell;
  jest.mocked(openClip).mockImplementation((_source, hear) => {
    tell = hear;
    return { play, pause: () => {}, close: () => {} } as unknown as ReturnType<typeof openClip>;
  });
  const { result } = renderHook(useSound, { initialProps: { url: 'word' } });
  const take = {
    press: () => result.current.listen(),
    pause: () => result.current.pause(),
    loaded: () => tell({ isLoaded: true }),
    lost: () => tell({ isLoaded: false, error: 'No sound' }),
  };
  await act(async () => steps.forEach((step) => take[step]()));
  expect([play, show].map(({ mock }) => mock.calls.length)).toEqual([plays, messages]);
});

const ended = { isLoaded: true, didJustFinish: true };
test.each<[string, string | undefined, (tell: Tell) => void, number, number]>([
  ['fails', 'word', (tell) => tell({ isLoaded: false, error: 'No sound' }), 19, 21],
  ['never answers', 'word', () => {}, 19, 21],
  ['has no known length', 'word', (tell) => tell(ended), 0.5, 1.5],
  ["isn't named", undefined, () => {}, 0, 0],
])('a sound that %s holds nobody up for good', (_, url, behave, before, after) => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(openClip).mockImplementation((_source, tell) => {
    const timer = setTimeout(behave, 0, tell);
    const close = () => clearTimeout(timer);
    return { close, pause: () => {}, seek: () => {} } as unknown as ReturnType<typeof openClip>;
  });
  const goOn = jest.fn();
  renderHook(() => useReproduced(useSound({ url }), goOn));
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  wait(before);
  expect(goOn).toHaveBeenCalledTimes(before ? 0 : 1);
  wait(after - before);
  expect(goOn).toHaveBeenCalledTimes(1);
  wait(60);
  expect(goOn).toHaveBeenCalledTimes(1);
});
