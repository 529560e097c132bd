import { announce } from '@talkvane/platform';
import { isSameAnswer } from '@talkvane/utils';
import { useState } from 'react';
import { useActivityContext } from '../../state';
import { useStepTries } from '../steps';
import { countTry } from './spelling';

type Phase = 'typing' | 'right' | 'answered' | 'leaving';
const start = {
  typed: '',
  phase: 'typing' as Phase,
  /** The last word, while it shows as wrong. */
  wrong: undefined as string | undefined,
  hasHint: false,
};

/**
 * The way of an answer that is written: any number of tries, a hint, and on. Who can't know the answer
 * is told it at once.
 */
export const useSpelling = (isTold: boolean) => {
  const { currentStep: step, goNext, ...lesson } = useActivityContext();
  const { look, turn, accept, refuse } = useStepTries();
  /** Wrong tries since the last hint, also those of the steps before. */
  const [tries, setTries] = useState(0);
  const [state, setState] = useState(start);
  const set = (change: Partial<typeof start>) => setState((now) => ({ ...now, ...change }));

  const cleanUp = () => set({ phase: 'leaving', typed: '' });

  const hint = `Hint: ${(!isTold && step?.hint) || (step?.answer ?? '')}`;

  const verify = () => {
    const { typed } = state;
    // Two quick presses are one try at a word.
    if (state.phase !== 'typing' || typed === state.wrong) return;
    if (isSameAnswer(typed, `${step?.answer ?? ''}`)) {
      set({ phase: 'right', wrong: undefined });
      accept(() => set({ phase: 'answered' }));
      return;
    }
    const next = typed ? countTry(tries, step?.maxHints) : { tries, hasHint: false };
    setTries(next.tries);
    set({ wrong: typed, hasHint: state.hasHint || next.hasHint });
    refuse(() => setState((now) => (now.wrong === typed ? { ...now, wrong: undefined } : now)));
    if (next.hasHint && !state.hasHint) announce(hint);
  };

  return {
    ...state,
    feedback: state.wrong !== undefined,
    hasHint: state.hasHint || isTold,
    hint,
    /** Whether the accepted answer stands in the field's place. */
    isAnswered: state.phase === 'answered' || state.phase === 'leaving',
    look,
    type: (typed: string) => state.phase === 'typing' && set({ typed }),
    verify,
    advance: () => {
      if (state.phase !== 'answered') return;
      cleanUp();
      turn(() => {
        goNext();
        // Behind the last step the slide leaves as it is.
        if (lesson.currentTotalStepsCompleted < lesson.currentSteps.length) set(start);
      });
    },
  };
};
