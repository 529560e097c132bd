import { useState } from 'react';
import { useActivityContext, useStepTimeout } from '../../state';
import { useFade } from './useFade';

/**
 * The phases of a step: `open` accepts an answer, `judged` shows whether the answer was right, `answered` shows
 * the Next button, and `leaving` fades the question out.
 */
type Phase = 'open' | 'judged' | 'answered' | 'leaving';

/** Shows whether an answer was right, records it, and opens the next step. */
export const useAnswering = () => {
  const { completeCurrentStep, goNext, currentSteps, currentTotalStepsCompleted } =
    useActivityContext();
  const setStepTimeout = useStepTimeout();
  const { opacity, fadeOut, fadeIn } = useFade();
  const [phase, setPhase] = useState<Phase>('open');
  const [isCorrect, setCorrect] = useState(true);
  /** Incremented for each question, which clears the verdict on the last answer. */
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
    /** Whether the answer was recorded. Stays true while the step fades out. */
    isRecorded: phase === 'answered' || phase === 'leaving',
    /** Records the answer after `ms`, so that the student sees the verdict first. */
    answer: (isRight: boolean, ms: number, recorded = isRight) => {
      if (phase !== 'open') return;
      setPhase('judged');
      setStepTimeout(ms, () => {
        setCorrect(isRight);
        setPhase('answered');
        completeCurrentStep(recorded);
      });
    },
    /** Clears the verdict and opens the next step. With `ms`, the question fades out first. */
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
