import { act } from '@testing-library/react-native';
import { openAudioClip } from '../../platform/audio-clip/audio-clip';
import { play, press } from '../activities/testing';

jest.mock('../../platform/audio-clip/audio-clip', () => ({ openAudioClip: jest.fn() }));

test('a sound that loads late does not play if another answer was chosen', () => {
  const loaders: (() => void)[] = [];
  const playedSounds: number[] = [];
  jest.mocked(openAudioClip).mockImplementation((source, onStatus) => {
    // The number of the answer to which the sound belongs, as in "Audio 1". Sound effects have the number 0.
    const soundNumber = `${source}`.endsWith('.mp3')
      ? loaders.push(() => onStatus({ isLoaded: true }))
      : 0;
    const start = async () => !!playedSounds.push(soundNumber);
    const rest = { pause: () => {}, seek: () => {}, close: () => {}, setRate: () => {} };
    return { ...rest, play: start };
  });
  play({ type: 'DefinitionsChooseAudio', steps: [{ answer: 'a.mp3', options: ['b.mp3'] }] });
  press('Audio 1', 'Audio 2');
  act(() => loaders.forEach((load) => load()));
  expect(playedSounds).toEqual([2]);
});
