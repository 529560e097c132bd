import { findHighlightedPart, partBoundaries, textRuns } from './parts';

test.each<[string, (number | string | undefined)[], [number, number][]]>([
  [
    'highlights each part in its time and none on a boundary',
    [2500, '1000', 3000],
    [
      [0, 0],
      [500, -1],
      [1000, 1],
      [1500, -1],
      [60_000, 2],
    ],
  ],
  [
    'highlights nothing after a part of unknown length',
    [2500, '', 1000],
    [
      [0, 0],
      [900, -1],
    ],
  ],
])('a karaoke text %s', (_, durations, moments) => {
  const boundaries = partBoundaries(durations);
  expect(moments.map(([at]) => [at, findHighlightedPart(boundaries, at, 3)])).toEqual(moments);
});

test('nothing is highlighted in a text with one part, or before the sound has loaded', () => {
  expect(findHighlightedPart(partBoundaries([900]), 100, 1)).toBe(-1);
  expect(findHighlightedPart(partBoundaries([900, 900]), undefined, 2)).toBe(-1);
});

test('the text is the same whichever part is highlighted', () => {
  const texts = [' Hello', 'big ', 'world'];
  expect(textRuns(texts, 1)).toEqual(['Hello', ' big ', 'world ']);
  for (const highlighted of [-1, 0, 1, 2])
    expect(textRuns(texts, highlighted).join('')).toBe('Hello big world ');
});
