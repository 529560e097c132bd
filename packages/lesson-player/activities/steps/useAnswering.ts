import { useState } from 'react';
import { useActivityContext, useDelayed } from '../../state';

/** open: may be answered; judged: the verdict shows; answered: the way on shows; leaving. */
type Phase = 'open' | 'judged' | 'answered' | 'leaving';

/** The way of a step from its answer to the next step. */
export const useAnswering = () => {
  const { completeCurrentStep, goNext, currentSteps, currentTotalStepsCompleted } =
    useActivityContext();
  const later = useDelayed();
  const [phase, setPhase] = useState<Phase>('open');
  const [isCorrect, setCorrect] = useState(true);
  /** Grows when the marks of an answer are to go. */
  const [round, setRound] = useState(0);

  const after = (ms: number, act: () => void) => (ms ? later(ms, act) : act());

  return {
    phase,
    isCorrect,
    round,
    isOpen: phase === 'open',
    isAnswered: phase === 'answered',
    /** Records the answer once its verdict has been seen. */
    answer: (isRight: boolean, ms: number, recorded = isRight) => {
      if (phase !== 'open') return;
      setPhase('judged');
      after(ms, () => {
        setCorrect(isRight);
        setPhase('answered');
        completeCurrentStep(recorded);
      });
    },
    /** Goes on without the marks, after a pause in which nothing can be answered. */
    advance: (ms = 0, onArrival?: () => void) => {
      if (phase !== 'answered') return;
      setPhase('leaving');
      setRound((now) => now + 1);
      after(ms, () => {
        goNext();
        onArrival?.();
        // Behind the last step the slide leaves as it is.
        if (currentTotalStepsCompleted < currentSteps.length) setPhase('open');
      });
    },
  };
};
