import { correct, markMistakes, suggestionsIn } from './corrections';

const mistake = (text: string, from: number, ...suggestions: string[]) => ({
  mistakeText: text,
  mistakeTextFromIndex: from,
  mistakeTextToIndex: from + text.length - 1,
  suggestions: { suggestion: suggestions.map((one) => ({ text: one })) },
});
const checked = (originalText: string, ...correction: ReturnType<typeof mistake>[]) => ({
  originalText,
  corrections: { correction },
});

test('a suggestion corrects its own mistake and leaves the rest of the text unchanged', () => {
  const result = checked('😀 I seen teh cat', mistake('seen', 5), mistake('teh', 10, 'the', 'ten'));
  expect(markMistakes(result)).toEqual([
    { text: '😀 I ' },
    { text: 'seen', isMistake: true },
    { text: ' ' },
    { text: 'teh', isMistake: true },
    { text: ' cat' },
  ]);
  const suggestions = suggestionsIn(result);
  expect(suggestions.map(({ suggestionText }) => suggestionText)).toEqual(['the']);
  expect(correct(result, suggestions[0])).toBe('😀 I seen the cat');
});

test('a mistake that was reported twice is marked once, with both suggestions', () => {
  const result = checked('a hour', mistake('a', 0, 'an'), mistake('a', 0, 'one'));
  expect(markMistakes(result)).toEqual([{ text: 'a', isMistake: true }, { text: ' hour' }]);
  expect(suggestionsIn(result)).toHaveLength(2);
});

test.each([undefined, {}, { correction: [] }])('the corrections %j mark nothing', (none) => {
  const result = { originalText: 'Fine.', corrections: none };
  expect(markMistakes(result)).toEqual([{ text: 'Fine.' }]);
  expect(suggestionsIn(result)).toEqual([]);
});
