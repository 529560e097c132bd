import {
  clearSentence,
  createSentence,
  isRight,
  chooseOptionWithIndex,
  removeAnswerWithIndex,
} from './sentence';

const html = '<p><u>The</u> <u>more</u> <u>the</u> <u>more</u></p>';
const order = (wanted: string[]) => {
  let sentence = createSentence(html);
  for (const text of wanted) {
    const word = sentence.words.findIndex(
      (one, at) => one === text && !sentence.slots.includes(at),
    );
    sentence = chooseOptionWithIndex(sentence, word);
  }
  return sentence;
};

test('equal words are interchangeable, but not words with different capitals', () => {
  expect(isRight(order(['The', 'more', 'the', 'more']))).toBe(true);
  expect(isRight(order(['the', 'more', 'The', 'more']))).toBe(false);
  expect(isRight(order(['The', 'more', 'the']))).toBe(false);
});

test('a word goes to the first empty slot, only once, and can be removed again', () => {
  const full = chooseOptionWithIndex(chooseOptionWithIndex(createSentence(html), 2), 0);
  expect(full.slots).toEqual([2, 0, null, null]);
  expect(chooseOptionWithIndex(full, 2)).toBe(full);
  const freed = removeAnswerWithIndex(full, 0);
  expect(chooseOptionWithIndex(freed, 3).slots).toEqual([3, 0, null, null]);
  expect(clearSentence(full).slots).toEqual([null, null, null, null]);
});
