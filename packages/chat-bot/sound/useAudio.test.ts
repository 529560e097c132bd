import { act, renderHook } from '@testing-library/react-native';
import { toast } from '@talkvane/components';
import { openAudioClip } from '../../platform/audio-clip/audio-clip';
import { useAudio } from './useAudio';
import { useRecording } from './useRecording';

jest.mock('../../platform/audio-clip/audio-clip', () => ({ openAudioClip: jest.fn() }));
jest.mock('@talkvane/platform', () => ({
  ...jest.requireActual('@talkvane/platform'),
  requestRecordingPermission: async () => 'granted',
  openRecorder: () => ({ start: async () => false }),
}));

test('a new sound or a recording pauses the previous sound, even a loading one', async () => {
  const playing = new Set<unknown>();
  jest.mocked(openAudioClip).mockImplementation((source, onStatus) => {
    // Android's player reports `isPlaying` only once the sound is audible.
    queueMicrotask(() => onStatus({ isLoaded: true, isPlaying: false }));
    const play = async () => !!playing.add(source);
    const pause = () => void playing.delete(source);
    return { play, pause, close: () => {} } as unknown as ReturnType<typeof openAudioClip>;
  });
  const first = renderHook(useAudio, { initialProps: { audioUrl: 'first' } });
  const second = renderHook(useAudio, { initialProps: { audioUrl: 'second' } });
  await act(() => first.result.current.playSound());
  await act(() => second.result.current.playSound());
  expect([...playing]).toEqual(['second']);
  const recorder = renderHook(useRecording, { initialProps: {} });
  await act(() => recorder.result.current.startRecording());
  expect([...playing]).toEqual([]);
});

test('a sound that loads late does not play over a newer sound or a recording', async () => {
  const playing: unknown[] = [];
  const finishLoading = new Map<unknown, () => void>();
  jest.mocked(openAudioClip).mockImplementation((source, onStatus) => {
    finishLoading.set(source, () => onStatus({ isLoaded: true }));
    const play = async () => !!playing.push(source);
    const clip = { play, pause: () => {}, seek: () => {}, close: () => {} };
    return clip as unknown as ReturnType<typeof openAudioClip>;
  });
  const pressPlay = async (audioUrl: string) => {
    const { result } = renderHook(useAudio, { initialProps: { audioUrl } });
    await act(() => result.current.toggleStartStopSound());
  };
  await pressPlay('first');
  await pressPlay('second');
  await act(async () => ['second', 'first'].forEach((source) => finishLoading.get(source)!()));
  expect(playing).toEqual(['second']);
  await pressPlay('third');
  const recorder = renderHook(useRecording, { initialProps: {} });
  await act(() => recorder.result.current.startRecording());
  await act(async () => finishLoading.get('third')!());
  expect(playing).toEqual(['second']);
});

test('a sound that is blocked by a call, or loses its connection, shows an error', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const show = jest.spyOn(toast, 'show');
  let sendStatus!: Parameters<typeof openAudioClip>[1];
  jest.mocked(openAudioClip).mockImplementation((_, onStatus) => {
    sendStatus = onStatus;
    return { play: async () => false, close: () => {} } as unknown as ReturnType<
      typeof openAudioClip
    >;
  });
  const { result } = renderHook(useAudio, { initialProps: { audioUrl: 'voice' } });
  act(() => sendStatus({ isLoaded: true }));
  await act(() => result.current.playSound());
  expect(show).toHaveBeenCalledTimes(1);
  act(() => sendStatus({ isLoaded: true, isPlaying: true }));
  act(() => sendStatus({ isLoaded: false, error: 'No connection' }));
  expect(show).toHaveBeenCalledTimes(2);
  expect(result.current.isPlaying).toBe(false);
});
