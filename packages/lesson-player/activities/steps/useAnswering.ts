import { useState } from 'react';
import { useActivityContext, useStepTimeout } from '../../state';
import { useFade } from './useFade';

/**
 * The phases of a step: `open` accepts an answer, `judged` shows whether the answer was right, `answered` shows
 * the Next button, and `leaving` fades the question out.
 */
type Phase = 'open' | 'judged' | 'answered' | 'leaving';

/** Shows whether an answer was right, stores it in the lesson's state, and opens the next step. */
export const useAnswering = () => {
  const { completeCurrentStep, goNext, currentSteps, currentTotalStepsCompleted } =
    useActivityContext();
  const setStepTimeout = useStepTimeout();
  const { opacity, fadeOut, fadeIn } = useFade();
  const [phase, setPhase] = useState<Phase>('open');
  const [isCorrect, setCorrect] = useState(true);
  /**
   * The number of presses on Next. When it changes, the student's choice and its check mark or cross disappear.
   */
  const [round, setRound] = useState(0);

  const openNextStep = () => {
    goNext();
    // After the last step, the answer stays visible while the slide animates out.
    if (currentTotalStepsCompleted < currentSteps.length) setPhase('open');
  };
  return {
    isCorrect,
    round,
    /** The question's animated opacity. */
    opacity,
    isOpen: phase === 'open',
    isAnswered: phase === 'answered',
    /** True from the moment when the answer is stored until the next question opens. */
    isRecorded: phase === 'answered' || phase === 'leaving',
    /** Shows whether the answer was right, and stores it in the lesson's state after `ms`. */
    answer: (isRight: boolean, ms: number, recorded = isRight) => {
      if (phase !== 'open') return;
      setPhase('judged');
      setStepTimeout(ms, () => {
        setCorrect(isRight);
        setPhase('answered');
        completeCurrentStep(recorded);
      });
    },
    /** Opens the next step. With `ms`, the question first fades out for that time. */
    advance: (ms = 0) => {
      if (phase !== 'answered') return;
      setPhase('leaving');
      setRound((now) => now + 1);
      if (!ms) return openNextStep();
      fadeOut();
      setStepTimeout(ms, () => {
        openNextStep();
        fadeIn();
      });
    },
  };
};
