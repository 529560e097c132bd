import { act } from '@testing-library/react-native';
import { openAudioClip } from '../../platform/audio-clip/audio-clip';
import { play, press } from '../activities/testing';

jest.mock('../../platform/audio-clip/audio-clip', () => ({ openAudioClip: jest.fn() }));

test('a sound that loads after another one was chosen does not play', () => {
  const loaders: (() => void)[] = [];
  const playedSounds: number[] = [];
  jest.mocked(openAudioClip).mockImplementation((source, onStatus) => {
    // Numbers the answers' sounds from 1, in the order of the page. Sound effects get 0.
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
