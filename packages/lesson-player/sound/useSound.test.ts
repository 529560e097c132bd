import { onlineManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { toast } from '@talkvane/components';
import { openAudioClip } from '../../platform/audio-clip/audio-clip';
import { useOnSoundEnd } from './useOnSoundEnd';
import { useSound } from './useSound';

jest.useFakeTimers();
jest.mock('../../platform/audio-clip/audio-clip', () => ({ openAudioClip: jest.fn() }));

test('each sound is retried five times, and once more when the device is back online', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const requestedUrls: string[] = [];
  jest.mocked(openAudioClip).mockImplementation((source, onStatus) => {
    requestedUrls.push(`${source}`);
    const timer = setTimeout(() => onStatus({ isLoaded: false, error: 'No sound' }));
    return { close: () => clearTimeout(timer) } as ReturnType<typeof openAudioClip>;
  });
  const { rerender } = renderHook(useSound, { initialProps: { url: 'first' } });
  const waitAMinute = () => {
    for (let second = 0; second < 60; second++) act(() => jest.advanceTimersByTime(1000));
  };
  waitAMinute();
  rerender({ url: 'second' });
  waitAMinute();
  expect(requestedUrls).toEqual([...Array(6).fill('first'), ...Array(6).fill('second')]);
  act(() => onlineManager.setOnline(false));
  act(() => onlineManager.setOnline(true));
  expect(requestedUrls.slice(12)).toEqual(['second']);
});

test('a sound that is stopped while it loads stays silent', () => {
  let isAudible = false;
  const seek = jest.fn();
  jest.mocked(openAudioClip).mockImplementation((_, onStatus) => {
    // As on Android, `isPlaying` stays false while a started sound is loading. `stop` must pause it anyway.
    setTimeout(() => onStatus({ isLoaded: true, isPlaying: false }));
    const play = async () => (isAudible = true);
    const pause = () => void (isAudible = false);
    return { play, pause, seek, close: () => {} } as unknown as ReturnType<typeof openAudioClip>;
  });
  const { result } = renderHook(useSound, { initialProps: { url: 'word' } });
  act(() => jest.runOnlyPendingTimers());
  void result.current.play();
  expect(isAudible).toBe(true);
  result.current.stop();
  expect(isAudible).toBe(false);
  // `stop` must not seek while the sound is loading, because that would load it again.
  expect(seek).not.toHaveBeenCalled();
});

test('a new sound stops the previous one, but choosing an answer without a sound does not', async () => {
  const playingSounds = new Set<unknown>();
  jest.mocked(openAudioClip).mockImplementation((source, onStatus) => {
    void Promise.resolve().then(() => onStatus({ isLoaded: true }));
    const play = async () => !!playingSounds.add(source);
    const pause = () => void playingSounds.delete(source);
    return { play, pause, close: () => {} } as unknown as ReturnType<typeof openAudioClip>;
  });
  const sounds = ['text', 'word', undefined].map((url) => renderHook(() => useSound({ url })));
  await act(async () => {});
  for (const { result } of sounds) await act(() => result.current.listen());
  expect([...playingSounds]).toEqual(['word']);
  await act(() => sounds[0].result.current.play());
  expect([...playingSounds]).toEqual(['text']);
});

type StatusListener = Parameters<typeof openAudioClip>[1];

test('a sound that is reloaded after an error plays as slowly as before', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const setRate = jest.fn();
  let sendStatus!: StatusListener;
  jest.mocked(openAudioClip).mockImplementation((_, onStatus) => {
    sendStatus = onStatus;
    return { setRate, pause: () => {}, close: () => {} } as unknown as ReturnType<
      typeof openAudioClip
    >;
  });
  const { result } = renderHook(useSound, { initialProps: { url: 'word' } });
  act(() => sendStatus({ isLoaded: true }));
  expect(setRate).not.toHaveBeenCalled();
  act(() => result.current.toggleSlow());
  act(() => sendStatus({ isLoaded: false, error: 'No sound' }));
  setRate.mockClear();
  act(() => jest.advanceTimersByTime(1000));
  act(() => sendStatus({ isLoaded: true }));
  expect(setRate.mock.calls).toEqual([[0.8]]);
});

test.each([
  ['comes before the sound has loaded', ['press', 'loaded'], true, 1, 0],
  ['comes before the sound fails to load', ['press', 'lost'], true, 0, 1],
  ['a phone refuses during a call', ['loaded', 'press'], false, 1, 1],
  ['is canceled at once', ['loaded', 'press', 'pause'], false, 1, 0],
] as const)(
  'a press that %s plays or shows an error',
  async (_, steps, isAllowed, plays, messages) => {
    jest.spyOn(console, 'error').mockImplementation();
    const show = jest.spyOn(toast, 'show').mockReset();
    const play = jest.fn(async () => isAllowed);
    let sendStatus!: StatusListener;
    jest.mocked(openAudioClip).mockImplementation((_source, onStatus) => {
      sendStatus = onStatus;
      return { play, pause: () => {}, close: () => {} } as unknown as ReturnType<
        typeof openAudioClip
      >;
    });
    const { result } = renderHook(useSound, { initialProps: { url: 'word' } });
    const actions = {
      press: () => result.current.listen(),
      pause: () => result.current.pause(),
      loaded: () => sendStatus({ isLoaded: true }),
      lost: () => sendStatus({ isLoaded: false, error: 'No sound' }),
    };
    await act(async () => steps.forEach((step) => actions[step]()));
    expect([play, show].map(({ mock }) => mock.calls.length)).toEqual([plays, messages]);
  },
);

const ended = { isLoaded: true, didJustFinish: true };
test.each<[string, string | undefined, (sendStatus: StatusListener) => void, number, number]>([
  ['fails', 'word', (sendStatus) => sendStatus({ isLoaded: false, error: 'No sound' }), 19, 21],
  ['never loads', 'word', () => {}, 19, 21],
  ['has no known length', 'word', (sendStatus) => sendStatus(ended), 0.5, 1.5],
  ['has no URL', undefined, () => {}, 0, 0],
])('a sound that %s does not block the student for good', (_, url, behave, before, after) => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(openAudioClip).mockImplementation((_source, sendStatus) => {
    const timer = setTimeout(behave, 0, sendStatus);
    const close = () => clearTimeout(timer);
    return { close, pause: () => {}, seek: () => {} } as unknown as ReturnType<
      typeof openAudioClip
    >;
  });
  const goOn = jest.fn();
  renderHook(() => useOnSoundEnd(useSound({ url }), goOn));
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  wait(before);
  expect(goOn).toHaveBeenCalledTimes(before ? 0 : 1);
  wait(after - before);
  expect(goOn).toHaveBeenCalledTimes(1);
  wait(60);
  expect(goOn).toHaveBeenCalledTimes(1);
});
