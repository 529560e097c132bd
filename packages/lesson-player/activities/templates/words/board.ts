import type { WordOption } from '../kit';

type Slot = WordOption | undefined;

/**
 * The words in the word bank (`bank`) and in the answer (`placed`). A word's `key` is its index in `bank`,
 * which stays empty while the word is in the answer.
 */
export type Board = { placed: Slot[]; bank: Slot[] };

export const toOptions = (texts: string[]): WordOption[] =>
  texts.map((text, key) => ({ text, key }));

export const emptyBoard = (options: WordOption[]): Board => ({
  placed: options.map(() => undefined),
  bank: options,
});

const put = (slots: Slot[], slot: number, option: Slot) =>
  slots.map((before, index) => (index === slot ? option : before));

export const isFull = ({ placed }: Board) => placed.every(Boolean);

export const firstEmptySlot = ({ placed }: Board) => placed.findIndex((option) => !option);

/** Moves a word from the word bank into the answer. Returns the same board if that isn't possible. */
export const placeWord = (board: Board, { key }: WordOption, slot: number): Board => {
  const option = board.bank[key];
  if (!option || board.placed[slot] || !(slot in board.placed)) return board;
  return { placed: put(board.placed, slot, option), bank: put(board.bank, key, undefined) };
};

/** Moves a word from the answer back to the word bank. */
export const removeWord = (board: Board, slot: number): Board => {
  const option = board.placed[slot];
  if (!option) return board;
  return { placed: put(board.placed, slot, undefined), bank: put(board.bank, option.key, option) };
};

/** Returns the wrong words to the word bank and marks them. */
export const removeWrongWords = (board: Board, answers: string[]): Board =>
  answers.reduce((now, answer, slot) => {
    const option = now.placed[slot];
    if (!option || option.text === answer) return now;
    const back = removeWord(now, slot);
    return { ...back, bank: put(back.bank, option.key, { ...option, isWrong: true }) };
  }, board);

/** Places the first `count` words correctly, and returns all others to the word bank. */
export const fillAnswers = (options: WordOption[], answers: string[], count: number): Board =>
  answers.slice(0, count).reduce((board, answer, slot) => {
    const option = board.bank.find((word) => word?.text === answer);
    return option ? placeWord(board, option, slot) : board;
  }, emptyBoard(options));
