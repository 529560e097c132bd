import { useState } from 'react';
import { useActivityContext, useDelayed } from '../../state';
import { useFade } from './useFade';

/** A step's phases: open for an answer, judged (shows the verdict), answered (shows Next), and fading out. */
type Phase = 'open' | 'judged' | 'answered' | 'leaving';

/** Records a step's answer after its verdict, and opens the next step. */
export const useAnswering = () => {
  const { completeCurrentStep, goNext, currentSteps, currentTotalStepsCompleted } =
    useActivityContext();
  const later = useDelayed();
  const { opacity, fadeOut, fadeIn } = useFade();
  const [phase, setPhase] = useState<Phase>('open');
  const [isCorrect, setCorrect] = useState(true);
  /** Incremented to clear the marks of the last answer. */
  const [round, setRound] = useState(0);

  const arrive = () => {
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
      later(ms, () => {
        setCorrect(isRight);
        setPhase('answered');
        completeCurrentStep(recorded);
      });
    },
    /** Clears the marks and opens the next step. With `ms`, the question first fades out. */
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
