import { act, renderHook } from '@testing-library/react-native';
import type { SoundControls } from '../../../sound';
import { useCardSounds } from './useCardSounds';

jest.useFakeTimers();

const soundOf = (name: string, duration: number, played: string[]) => ({
  isLoaded: true,
  duration,
  status: { isLoaded: true },
  play: async () => played.push(name) > 0,
  stop: jest.fn(),
});

const start = (hasDefinition = true) => {
  const played: string[] = [];
  const word = soundOf('word', 1200, played) as unknown as SoundControls;
  const definition = soundOf('definition', 3000, played) as unknown as SoundControls;
  const { result, rerender } = renderHook(
    (active: boolean) => useCardSounds({ word, definition, hasDefinition, active }),
    { initialProps: true },
  );
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  return { word, played, result, rerender, wait };
};

test('a card plays its word, then its definition, and counts as heard after both', async () => {
  const { played, result, wait } = start();
  await wait(999);
  expect(played).toEqual([]);
  await wait(1);
  expect(played).toEqual(['word']);
  await wait(1699);
  expect(played).toEqual(['word']);
  await wait(1);
  expect(played).toEqual(['word', 'definition']);
  await wait(3099);
  expect(result.current.isDone).toBe(false);
  await wait(1);
  expect(result.current.isDone).toBe(true);
});

test('a card that is left during its word starts over, but one that is left during its definition counts as heard', async () => {
  const { played, result, rerender, wait } = start();
  await wait(1500);
  rerender(false);
  await wait(9000);
  expect(played).toEqual(['word']);
  rerender(true);
  await wait(2700);
  expect(played).toEqual(['word', 'word', 'definition']);
  rerender(false);
  await wait(3100);
  expect(result.current.isDone).toBe(true);
  rerender(true);
  await wait(9000);
  expect(played).toHaveLength(3);
});

test('a card without a definition counts as heard once its word plays', async () => {
  const { result, wait } = start(false);
  await wait(1000);
  expect(result.current.isDone).toBe(true);
});

test('a word that loads late is stopped before its definition plays', async () => {
  const { word, played, wait } = start();
  await wait(1000);
  jest.mocked(word.stop).mockImplementation(() => played.push('silence'));
  await wait(1700);
  expect(played).toEqual(['word', 'silence', 'definition']);
});
