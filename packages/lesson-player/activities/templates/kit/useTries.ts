import { useRef, useState } from 'react';
import { useFeedbackSounds } from '../../../sound';
import { useActivityContext, useStepTimeout } from '../../../state';
import type { HintType } from './HintButton';
import { useVibration } from './useVibration';

const ERROR_MS = 2000;

/** Handles right and wrong answers in a template activity. Offers a hint shortly after a wrong answer. */
export const useTries = () => {
  const { completeCurrentActivity } = useActivityContext();
  const { playSuccess, playError } = useFeedbackSounds();
  const { vibrate } = useVibration();
  const setStepTimeout = useStepTimeout();
  const [isSolved, setSolved] = useState(false);
  const [isWrong, setWrong] = useState(false);
  const [isHintOffered, setHintOffered] = useState(false);
  const [hintType, setHintType] = useState<HintType>('hint');
  const cancelReset = useRef<() => void>(undefined);

  /**
   * Removes the "wrong" mark from the answer. Also cancels the timer, which would remove the mark later and
   * offer a hint.
   */
  const clear = () => {
    cancelReset.current?.();
    cancelReset.current = undefined;
    setWrong(false);
  };
  return {
    isSolved,
    /** Whether the last answer was right. Undefined while no verdict is shown. */
    verdict: isWrong ? false : isSolved || undefined,
    isHintOffered: isHintOffered && !isSolved,
    hintType,
    /** How many words the next hint fills in. */
    hintWordCount: hintType === 'hint' ? 2 : 4,
    accept: () => {
      completeCurrentActivity();
      setSolved(true);
      playSuccess();
    },
    reject: (onVerdictEnd?: () => void) => {
      playError();
      vibrate();
      setWrong(true);
      cancelReset.current ??= setStepTimeout(ERROR_MS, () => {
        clear();
        setHintOffered(true);
        onVerdictEnd?.();
      });
    },
    clear,
    takeHint: () => setHintType('answer'),
  };
};
