import { useState } from 'react';
import { shuffle } from '@talkvane/utils';
import { useFeedbackSounds } from '../../../sound';
import { useActivityContext, useDelayed } from '../../../state';
import { useVibration, type HintType, type WordOption } from '../kit';
import {
  emptyBoard,
  fill,
  firstEmpty,
  isFull,
  place,
  takeBack,
  takeBackWrong,
  toOptions,
  type Board,
} from '../words/board';

/** The last word lands before all are judged, and wrong ones stay to be seen before they go back. */
const LANDING_MS = 250;
const SEEN_MS = 1000;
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
  /** What happens to the words while none can be moved. */
  const [held, setHeld] = useState<'landing' | 'judged'>();
  const [isHintOffered, setHintOffered] = useState(false);
  const [hintType, setHintType] = useState<HintType>('hint');
  /** A picture that has got its word hands the next one to the first without. */
  const selected = board.placed[chosen] ? firstEmpty(board) : chosen;

  const judge = (full: Board) => {
    const checked = takeBackWrong(full, answers);
    if (checked === full) {
      playSuccess();
      completeCurrentActivity();
      setComplete(true);
      return;
    }
    playError();
    vibrate();
    setHeld('judged');
    later(SEEN_MS, () => {
      setHeld(undefined);
      setBoard(checked);
      setChosen(firstEmpty(checked));
      setErrorVisible(true);
    });
    later(ERROR_MS, () => {
      setHintOffered(true);
      setErrorVisible(false);
    });
  };
  const change = (next: Board) => {
    setBoard(next);
    if (next === board || !next.placed.length || !isFull(next)) return;
    setHeld('landing');
    later(LANDING_MS, () => judge(next));
  };
  return {
    board,
    selected,
    isComplete,
    /** Which pictures have their own word, while that is shown. */
    verdicts:
      held === 'judged'
        ? board.placed.map((option, picture) => option?.text === answers[picture])
        : undefined,
    isErrorVisible,
    isHintOffered,
    hintType,
    select: (picture: number) => {
      if (isComplete || held) return;
      setBoard(takeBack(board, picture));
      setChosen(picture);
    },
    placeWord: (option: WordOption) => {
      if (held) return;
      const next = place(board, option, selected);
      if (next !== board) setChosen(firstEmpty(next));
      change(next);
    },
    giveHint: () => {
      if (held) return;
      const next = fill(options, answers, HINTED_WORDS[hintType]);
      setHintType('answer');
      setChosen(firstEmpty(next));
      change(next);
    },
  };
};
