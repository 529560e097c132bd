import { openClip } from './clip';
import type { ClipStatus } from './contract';

const mockPlayer = {
  isLoaded: true,
  playing: true,
  isBuffering: false,
  currentTime: 0,
  duration: 2.0004,
  play: jest.fn(),
  pause: jest.fn(),
  remove: jest.fn(),
  release: jest.fn(),
  seekTo: jest.fn(async (seconds: number) => {
    mockPlayer.currentTime = seconds;
  }),
  addListener: (_: string, listener: typeof tell) => {
    tell = listener;
    return { remove: () => {} };
  },
};
let tell: (status: { error?: string; didJustFinish?: boolean }) => void;
jest.mock('expo-audio', () => ({ createAudioPlayer: () => mockPlayer }));

const at = (seconds: number) => Object.assign(mockPlayer, { currentTime: seconds });

test('the end is exact and told once, and what is out of date is not told', async () => {
  const told: ClipStatus[] = [];
  const clip = openClip('sound.mp3', (status) => told.push(status));
  at(1.9);
  tell({});
  at(1.97);
  tell({ didJustFinish: true });
  tell({ didJustFinish: true });
  tell({});
  clip.seek(0);
  tell({});
  await new Promise(setImmediate);
  expect(told.map(({ positionMillis, didJustFinish }) => [positionMillis, didJustFinish])).toEqual([
    [1900, false],
    [2000, true],
    [0, false],
  ]);
});

test('a clip stays loaded at its end and while it seeks, until it fails', async () => {
  const told: boolean[] = [];
  const clip = openClip('sound.mp3', ({ isLoaded }) => told.push(isLoaded));
  tell({});
  // As Android's player has it.
  mockPlayer.isLoaded = false;
  tell({ didJustFinish: true });
  clip.seek(0);
  await new Promise(setImmediate);
  tell({ error: 'No connection' });
  tell({});
  mockPlayer.isLoaded = true;
  expect(told).toEqual([true, true, true, false, false]);
});

test("a clip that the phone doesn't play during a call says so, and not a word after it", async () => {
  mockPlayer.playing = false;
  mockPlayer.pause.mockClear();
  expect(await openClip('sound.mp3', () => {}).play()).toBe(false);
  expect(mockPlayer.pause).toHaveBeenCalled();
  mockPlayer.playing = true;
});

test('a closed clip is silent, freed once and takes no more orders', async () => {
  const clip = openClip('sound.mp3', () => {});
  jest.clearAllMocks();
  clip.close();
  clip.close();
  clip.pause();
  clip.seek(0);
  clip.setRate(1);
  expect(await clip.play()).toBe(false);
  expect(mockPlayer.pause).toHaveBeenCalledTimes(1);
  expect(mockPlayer.release).toHaveBeenCalledTimes(1);
  expect(mockPlayer.seekTo).not.toHaveBeenCalled();
  expect(mockPlayer.play).not.toHaveBeenCalled();
});

test('a clip that stands at its end plays from its start', () => {
  const clip = openClip('sound.mp3', () => {});
  at(2);
  clip.play();
  expect(mockPlayer.seekTo).toHaveBeenLastCalledWith(0);
  expect(mockPlayer.play).toHaveBeenCalled();
});

test('a clip of unknown length goes on where it was paused, and starts anew after its end', () => {
  const clip = openClip('sound.mp3', () => {});
  Object.assign(mockPlayer, { duration: 0, currentTime: 3 });
  mockPlayer.seekTo.mockClear();
  clip.play();
  expect(mockPlayer.seekTo).not.toHaveBeenCalled();
  tell({ didJustFinish: true });
  clip.play();
  expect(mockPlayer.seekTo).toHaveBeenCalledWith(0);
});

test('a clip that was heard to its end plays from the place that was chosen just before', () => {
  const clip = openClip('sound.mp3', () => {});
  tell({ didJustFinish: true });
  clip.seek(1500);
  clip.play();
  expect(mockPlayer.seekTo).toHaveBeenLastCalledWith(1.5);
});
