import { act, renderHook } from '@testing-library/react-native';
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
