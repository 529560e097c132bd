import { useRef, useState } from 'react';
import { useFeedbackSounds } from '../../../sound';
import { useActivityContext, useDelayed } from '../../../state';
import type { HintType } from './HintButton';
import { useVibration } from './useVibration';

const ERROR_MS = 2000;

/** Handles the answers in a template activity. A hint is offered shortly after a wrong answer. */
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

  /** Hides the wrong verdict early, and cancels the hint offer and the reset that would follow it. */
  const clear = () => {
    clearing.current?.();
    clearing.current = undefined;
    setWrong(false);
  };
  return {
    isSolved,
    /** Whether the last answer was right. Undefined while no verdict is shown. */
    verdict: isWrong ? false : isSolved || undefined,
    isHintOffered: isHintOffered && !isSolved,
    hintType,
    /** How many words the next hint fills in. */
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
