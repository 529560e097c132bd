import { useState } from 'react';
import { shuffle } from '@talkvane/utils';
import { useFeedbackSounds } from '../../../sound';
import { useActivityContext, useDelayed } from '../../../state';
import { useVibration, type HintType, type WordOption } from '../kit';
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

const ERROR_MS = 2000;
const HINTED_WORDS: Record<HintType, number> = { hint: 2, answer: 4 };

/** Words between their bank and the pictures, judged as soon as every picture has one. */
export const useWordsOnPictures = (answers: string[]) => {
  const { completeCurrentActivity } = useActivityContext();
  const { playSuccess, playError } = useFeedbackSounds();
  const { vibrate } = useVibration();
  const later = useDelayed();
  const [options] = useState(() => toOptions(shuffle(answers)));
  const [board, setBoard] = useState(() => emptyBoard(options));
  const [chosen, setChosen] = useState(0);
  const [isComplete, setComplete] = useState(false);
  const [isErrorVisible, setErrorVisible] = useState(false);
  const [isHintOffered, setHintOffered] = useState(false);
  const [hintType, setHintType] = useState<HintType>('hint');
  /** A picture that has got its word hands the next one to the first without. */
  const selected = board.placed[chosen] ? firstEmpty(board) : chosen;

  const change = (next: Board) => {
    if (next === board) return;
    const checked = isFull(next) ? takeBackWrong(next, answers) : next;
    setBoard(checked);
    setChosen(firstEmpty(checked));
    if (!isFull(next)) return;
    if (checked === next) {
      playSuccess();
      completeCurrentActivity();
      setComplete(true);
      return;
    }
    playError();
    vibrate();
    setErrorVisible(true);
    later(ERROR_MS, () => {
      setHintOffered(true);
      setErrorVisible(false);
    });
  };
  return {
    board,
    selected,
    isComplete,
    isErrorVisible,
    isHintOffered,
    hintType,
    select: (picture: number) => {
      if (isComplete) return;
      setBoard(takeBack(board, picture));
      setChosen(picture);
    },
    placeWord: (option: WordOption) => change(place(board, option, selected)),
    handleHintPress: () => {
      setHintType('answer');
      change(fillAnswers(options, answers, HINTED_WORDS[hintType]));
    },
  };
};
