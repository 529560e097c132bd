import {
  emptyBoard,
  fillAnswers,
  firstEmptySlot,
  isFull,
  placeWord,
  removeWord,
  removeWrongWords,
  toOptions,
} from './board';

const answers = ['the', 'cat', 'the', 'end'];
const options = toOptions(['end', 'the', 'cat', 'the']);
const start = emptyBoard(options);
const read = (slots: ({ text: string } | undefined)[]) =>
  slots.map((option) => option?.text ?? '-').join(' ');

test('a word is either in the word bank or in the answer, and returns to its old position', () => {
  const placed = placeWord(start, options[2], 0);
  expect([read(placed.placed), read(placed.bank)]).toEqual(['cat - - -', 'end the - the']);
  expect(placeWord(placed, options[2], 1)).toBe(placed);
  expect(placeWord(placed, options[0], 0)).toBe(placed);
  expect(placeWord(placed, options[0], -1)).toBe(placed);
  expect(removeWord(placed, 0)).toEqual(start);
  expect(firstEmptySlot(placed)).toBe(1);
});

test('equal words are interchangeable, and only wrong words return to the word bank, marked as wrong', () => {
  const order = [3, 0, 1, 2].reduce(
    (board, key, slot) => placeWord(board, options[key], slot),
    start,
  );
  const checked = removeWrongWords(order, answers);
  expect(read(checked.placed)).toBe('the - the -');
  expect(checked.bank.map((option) => !!option?.isWrong)).toEqual([true, false, true, false]);
});

test.each([
  [0, '- - - -'],
  [2, 'the cat - -'],
  [9, 'the cat the end'],
])('a hint for %i words shows "%s"', (count, shown) => {
  const board = fillAnswers(options, answers, count);
  expect(read(board.placed)).toBe(shown);
  expect(isFull(board)).toBe(count > 3);
  expect(removeWrongWords(board, answers)).toBe(board);
});
