import { act } from '@testing-library/react-native';
import { openClip } from '../../platform/clip/clip';
import { play, press } from '../activities/testing';

jest.mock('../../platform/clip/clip', () => ({ openClip: jest.fn() }));

test('a sound that comes only after another one was chosen stays silent', () => {
  const loaders: (() => void)[] = [];
  const heard: number[] = [];
  jest.mocked(openClip).mockImplementation((source, tell) => {
    // Those of the answers are in the order of the page.
    const place = `${source}`.endsWith('.mp3') ? loaders.push(() => tell({ isLoaded: true })) : 0;
    const start = async () => !!heard.push(place);
    const rest = { pause: () => {}, seek: () => {}, close: () => {}, setRate: () => {} };
    return { ...rest, play: start };
  });
  play({ type: 'DefinitionsChooseAudio', steps: [{ answer: 'a.mp3', options: ['b.mp3'] }] });
  press('Audio 1', 'Audio 2');
  act(() => loaders.forEach((load) => load()));
  expect(heard).toEqual([2]);
});
