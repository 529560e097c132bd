import { useState } from 'react';
import { shuffle } from '@talkvane/utils';
import { useTries, type WordOption } from '../kit';
import {
  emptyBoard,
  fillAnswers,
  firstEmpty,
  isFull,
  place,
  takeBack,
  takeBackWrong,
  toOptions,
  type Board,
} from '../words/board';

/** Moves words between their bank and the pictures. Checks the answer as soon as every picture has a word. */
export const useWordsOnPictures = (answers: string[]) => {
  const tries = useTries();
  const [options] = useState(() => toOptions(shuffle(answers)));
  const [board, setBoard] = useState(() => emptyBoard(options));
  const [chosen, setChosen] = useState(0);
  /** Once the selected picture has a word, the next word goes to the first picture without one. */
  const selected = board.placed[chosen] ? firstEmpty(board) : chosen;

  const change = (next: Board) => {
    if (next === board) return;
    const checked = isFull(next) ? takeBackWrong(next, answers) : next;
    setBoard(checked);
    setChosen(firstEmpty(checked));
    if (!isFull(next)) return;
    if (checked === next) tries.accept();
    else tries.refuse();
  };
  return {
    ...tries,
    board,
    selected,
    select: (picture: number) => {
      setBoard(takeBack(board, picture));
      setChosen(picture);
    },
    placeWord: (option: WordOption) => change(place(board, option, selected)),
    handleHintPress: () => {
      tries.takeHint();
      change(fillAnswers(options, answers, tries.hinted));
    },
  };
};
