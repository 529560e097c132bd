import type { WordOption } from '../kit';

type Place = WordOption | undefined;

/**
 * The words in the word bank and in the answer. Each is in one place only: in `bank` at the index of its
 * `key`, or in `placed`.
 */
export type Board = { placed: Place[]; bank: Place[] };

export const toOptions = (texts: string[]): WordOption[] =>
  texts.map((text, key) => ({ text, key }));

export const emptyBoard = (options: WordOption[]): Board => ({
  placed: options.map(() => undefined),
  bank: options,
});

const put = (places: Place[], at: number, option: Place) =>
  places.map((before, index) => (index === at ? option : before));

export const isFull = ({ placed }: Board) => placed.every(Boolean);

export const firstEmpty = ({ placed }: Board) => placed.findIndex((option) => !option);

/** Moves a word from the word bank to a slot. Returns the same board if that isn't possible. */
export const place = (board: Board, { key }: WordOption, at: number): Board => {
  const option = board.bank[key];
  if (!option || board.placed[at] || !(at in board.placed)) return board;
  return { placed: put(board.placed, at, option), bank: put(board.bank, key, undefined) };
};

/** Moves a word from its slot back to the word bank. */
export const takeBack = (board: Board, at: number): Board => {
  const option = board.placed[at];
  if (!option) return board;
  return { placed: put(board.placed, at, undefined), bank: put(board.bank, option.key, option) };
};

/** Returns the wrong words to the word bank and marks them. */
export const takeBackWrong = (board: Board, answers: string[]): Board =>
  answers.reduce((now, answer, at) => {
    const option = now.placed[at];
    if (!option || option.text === answer) return now;
    const back = takeBack(now, at);
    return { ...back, bank: put(back.bank, option.key, { ...option, isWrong: true }) };
  }, board);

/** Places the first `count` words correctly and returns all others to the bank. */
export const fillAnswers = (options: WordOption[], answers: string[], count: number): Board =>
  answers.slice(0, count).reduce((board, answer, at) => {
    const option = board.bank.find((word) => word?.text === answer);
    return option ? place(board, option, at) : board;
  }, emptyBoard(options));
