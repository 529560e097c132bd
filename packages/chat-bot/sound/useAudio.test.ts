import { act, renderHook } from '@testing-library/react-native';
import { toast } from '@talkvane/components';
import { openClip } from '../../platform/clip/clip';
import { useAudio } from './useAudio';
import { useRecording } from './useRecording';

jest.mock('../../platform/clip/clip', () => ({ openClip: jest.fn() }));
jest.mock('@talkvane/platform', () => ({
  ...jest.requireActual('@talkvane/platform'),
  askForMicrophone: async () => 'granted',
  openRecorder: () => ({ start: async () => false }),
}));

test('a voice that still loads gives way to the next one, and any to the student', async () => {
  const heard = new Set<unknown>();
  jest.mocked(openClip).mockImplementation((source, onStatus) => {
    // Android's player says that it plays only when it is heard.
    queueMicrotask(() => onStatus({ isLoaded: true, isPlaying: false }));
    const play = async () => !!heard.add(source);
    const pause = () => void heard.delete(source);
    return { play, pause, close: () => {} } as unknown as ReturnType<typeof openClip>;
  });
  const first = renderHook(useAudio, { initialProps: { audioUrl: 'first' } });
  const second = renderHook(useAudio, { initialProps: { audioUrl: 'second' } });
  await act(() => first.result.current.playSound());
  await act(() => second.result.current.playSound());
  expect([...heard]).toEqual(['second']);
  const student = renderHook(useRecording, { initialProps: {} });
  await act(() => student.result.current.startRecording());
  expect([...heard]).toEqual([]);
});

test('a voice that comes late speaks into no other, nor into the student', async () => {
  const heard: unknown[] = [];
  const come = new Map<unknown, () => void>();
  jest.mocked(openClip).mockImplementation((source, onStatus) => {
    come.set(source, () => onStatus({ isLoaded: true }));
    const play = async () => !!heard.push(source);
    const clip = { play, pause: () => {}, seek: () => {}, close: () => {} };
    return clip as unknown as ReturnType<typeof openClip>;
  });
  const ask = async (audioUrl: string) => {
    const { result } = renderHook(useAudio, { initialProps: { audioUrl } });
    await act(() => result.current.toggleStartStopSound());
  };
  await ask('first');
  await ask('second');
  await act(async () => ['second', 'first'].forEach((source) => come.get(source)!()));
  expect(heard).toEqual(['second']);
  await ask('third');
  const student = renderHook(useRecording, { initialProps: {} });
  await act(() => student.result.current.startRecording());
  await act(async () => come.get('third')!());
  expect(heard).toEqual(['second']);
});

test('a voice that a call refuses or the connection drops says so, and is not called playing', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const show = jest.spyOn(toast, 'show');
  let tell!: Parameters<typeof openClip>[1];
  jest.mocked(openClip).mockImplementation((_, onStatus) => {
    tell = onStatus;
    return { play: async () => false, close: () => {} } as unknown as ReturnType<typeof openClip>;
  });
  const { result } = renderHook(useAudio, { initialProps: { audioUrl: 'voice' } });
  act(() => tell({ isLoaded: true }));
  await act(() => result.current.playSound());
  expect(show).toHaveBeenCalledTimes(1);
  act(() => tell({ isLoaded: true, isPlaying: true }));
  act(() => tell({ isLoaded: false, error: 'No connection' }));
  expect(show).toHaveBeenCalledTimes(2);
  expect(result.current.isPlaying).toBe(false);
});
