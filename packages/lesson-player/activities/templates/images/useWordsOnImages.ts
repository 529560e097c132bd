import { useState } from 'react';
import { shuffle } from '@talkvane/utils';
import { useTries, type WordOption } from '../kit';
import {
  emptyBoard,
  fillAnswers,
  firstEmptySlot,
  isFull,
  placeWord,
  removeWord,
  removeWrongWords,
  toOptions,
  type Board,
} from '../words/board';

/** Moves words between the word bank and the images. Checks the answer as soon as every image has a word. */
export const useWordsOnImages = (answers: string[]) => {
  const tries = useTries();
  const [options] = useState(() => toOptions(shuffle(answers)));
  const [board, setBoard] = useState(() => emptyBoard(options));
  const [chosen, setChosen] = useState(0);
  /** The image that gets the next word: the chosen one or, if it has a word, the first one without a word. */
  const selected = board.placed[chosen] ? firstEmptySlot(board) : chosen;

  const change = (next: Board) => {
    if (next === board) return;
    const checked = isFull(next) ? removeWrongWords(next, answers) : next;
    setBoard(checked);
    setChosen(firstEmptySlot(checked));
    if (!isFull(next)) return;
    if (checked === next) tries.accept();
    else tries.reject();
  };
  return {
    ...tries,
    board,
    selected,
    select: (image: number) => {
      setBoard(removeWord(board, image));
      setChosen(image);
    },
    placeWord: (option: WordOption) => change(placeWord(board, option, selected)),
    handleHintPress: () => {
      tries.takeHint();
      change(fillAnswers(options, answers, tries.hintWordCount));
    },
  };
};
