import { useRef, useState } from 'react';
import { mixWords } from '@talkvane/utils';
import { useFeedbackSounds } from '../../../sound';
import { useActivityContext, useDelayed } from '../../../state';
import { bracketed, readable } from '../blanks/text';
import { useVibration, type HintType, type WordOption } from '../kit';
import { emptyBoard, fillAnswers, firstEmpty, place, takeBack, toOptions } from './board';

const ERROR_MS = 2000;

/** The words of a sentence between their pool and the slots of the answer. */
export const useSentence = (text?: string) => {
  const { completeCurrentActivity } = useActivityContext();
  const { playSuccess, playError } = useFeedbackSounds();
  const { vibrate } = useVibration();
  const later = useDelayed();
  const [words] = useState(() => bracketed(text).map(readable));
  const [options] = useState(() => toOptions(mixWords(words)));
  const [board, setBoard] = useState(() => emptyBoard(options));
  const [isSolved, setSolved] = useState(false);
  const [isError, setError] = useState(false);
  const [isHintOffered, setHintOffered] = useState(false);
  const [hintType, setHintType] = useState<HintType>('hint');
  const clearing = useRef<() => void>(undefined);
  const sentence = words.join(' ');
  const resetAllUserAnswers = () => setBoard(emptyBoard(options));

  return {
    board,
    sentence,
    isSolved,
    isError,
    isHintOffered,
    hintType,
    pick: (option: WordOption) => setBoard(place(board, option, firstEmpty(board))),
    remove: ({ key }: WordOption) =>
      setBoard(
        takeBack(
          board,
          board.placed.findIndex((option) => option?.key === key),
        ),
      ),
    checkAnswer: () => {
      // The words go back soon; a second verdict on them would only be heard twice.
      if (isError) return;
      if (board.placed.map((option) => option?.text).join(' ') === sentence) {
        playSuccess();
        completeCurrentActivity();
        setSolved(true);
        return;
      }
      setError(true);
      playError();
      vibrate();
      clearing.current = later(ERROR_MS, () => {
        setHintOffered(true);
        setError(false);
        resetAllUserAnswers();
      });
    },
    handleHintPress: () => {
      // The hint takes the place of the wrong sentence, and must not be cleared in its stead.
      clearing.current?.();
      setError(false);
      const count = hintType === 'hint' ? Math.round(words.length / 2) : words.length;
      setBoard(fillAnswers(options, words, count));
      setHintType('answer');
    },
  };
};
