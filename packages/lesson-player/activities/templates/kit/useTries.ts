import { useRef, useState } from 'react';
import { useFeedbackSounds } from '../../../sound';
import { useActivityContext, useDelayed } from '../../../state';
import type { HintType } from './HintButton';
import { useVibration } from './useVibration';

const ERROR_MS = 2000;

/** The answers to a template activity: a wrong one stands for a moment and brings a hint. */
export const useTries = () => {
  const { completeCurrentActivity } = useActivityContext();
  const { playSuccess, playError } = useFeedbackSounds();
  const { vibrate } = useVibration();
  const later = useDelayed();
  const [isSolved, setSolved] = useState(false);
  const [isWrong, setWrong] = useState(false);
  const [isHintOffered, setHintOffered] = useState(false);
  const [hintType, setHintType] = useState<HintType>('hint');
  const clearing = useRef<() => void>(undefined);

  /** Ends the time of a wrong answer, and drops what was to follow it. */
  const clear = () => {
    clearing.current?.();
    clearing.current = undefined;
    setWrong(false);
  };
  return {
    isSolved,
    /** What became of the last answer, while that is shown. */
    verdict: isWrong ? false : isSolved || undefined,
    isHintOffered: isHintOffered && !isSolved,
    hintType,
    /** How many words the next hint puts in their places. */
    hinted: hintType === 'hint' ? 2 : 4,
    accept: () => {
      completeCurrentActivity();
      setSolved(true);
      playSuccess();
    },
    refuse: (afterwards?: () => void) => {
      playError();
      vibrate();
      setWrong(true);
      clearing.current ??= later(ERROR_MS, () => {
        clear();
        setHintOffered(true);
        afterwards?.();
      });
    },
    clear,
    takeHint: () => setHintType('answer'),
  };
};
