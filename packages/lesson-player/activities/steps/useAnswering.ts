import { useState } from 'react';
import { useActivityContext, useDelayed } from '../../state';
import { useFade } from './useFade';

/** open: may be answered; judged: the verdict shows; answered: the way on shows; leaving. */
type Phase = 'open' | 'judged' | 'answered' | 'leaving';

/** The way of a step from its answer to the next step. */
export const useAnswering = () => {
  const { completeCurrentStep, goNext, currentSteps, currentTotalStepsCompleted } =
    useActivityContext();
  const later = useDelayed();
  const { opacity, fadeOut, fadeIn } = useFade();
  const [phase, setPhase] = useState<Phase>('open');
  const [isCorrect, setCorrect] = useState(true);
  /** Grows when the marks of an answer are to go. */
  const [round, setRound] = useState(0);

  const arrive = () => {
    goNext();
    // Behind the last step the slide leaves as it is.
    if (currentTotalStepsCompleted < currentSteps.length) setPhase('open');
  };
  return {
    isCorrect,
    round,
    /** How visible the question is. */
    opacity,
    isOpen: phase === 'open',
    isAnswered: phase === 'answered',
    /** Whether the answer stands, also while the step is left. */
    isRecorded: phase === 'answered' || phase === 'leaving',
    /** Records the answer once its verdict has been seen. */
    answer: (isRight: boolean, ms: number, recorded = isRight) => {
      if (phase !== 'open') return;
      setPhase('judged');
      later(ms, () => {
        setCorrect(isRight);
        setPhase('answered');
        completeCurrentStep(recorded);
      });
    },
    /** Goes on without the marks; with a pause, the question goes softly and can't be answered. */
    advance: (ms = 0) => {
      if (phase !== 'answered') return;
      setPhase('leaving');
      setRound((now) => now + 1);
      if (!ms) return arrive();
      fadeOut();
      later(ms, () => {
        arrive();
        fadeIn();
      });
    },
  };
};
