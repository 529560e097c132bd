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
  /** The last wrong answer, as long as it is marked as wrong. */
  wrong: undefined as string | undefined,
  hasHint: false,
};

/**
 * Handles a typed answer. The student has any number of tries, and gets a hint after some wrong ones. Pass
 * `isAnswerShown` if the word's sound fails to load: the hint then shows the answer at once.
 */
export const useSpelling = (isAnswerShown: boolean) => {
  const { currentStep: step, goNext, ...lesson } = useActivityContext();
  const { answerStyle, crossFade, accept, reject } = useStepTries();
  /** Wrong tries since the last hint, including those of earlier steps. */
  const [tries, setTries] = useState(0);
  const [state, setState] = useState(start);
  const set = (change: Partial<typeof start>) => setState((now) => ({ ...now, ...change }));

  const cleanUp = () => set({ phase: 'leaving', typed: '' });

  const hint = `Hint: ${(!isAnswerShown && step?.hint) || (step?.answer ?? '')}`;

  const verify = () => {
    const { typed } = state;
    // A double press counts as one try.
    if (state.phase !== 'typing' || typed === state.wrong) return;
    if (isSameAnswer(typed, `${step?.answer ?? ''}`)) {
      set({ phase: 'right', wrong: undefined });
      accept(() => set({ phase: 'answered' }));
      return;
    }
    const next = typed ? countTry(tries, step?.maxHints) : { tries, hasHint: false };
    setTries(next.tries);
    set({ wrong: typed, hasHint: state.hasHint || next.hasHint });
    reject(() => setState((now) => (now.wrong === typed ? { ...now, wrong: undefined } : now)));
    if (next.hasHint && !state.hasHint) announce(hint);
  };

  return {
    ...state,
    feedback: state.wrong !== undefined,
    hasHint: state.hasHint || isAnswerShown,
    hint,
    /** Whether the accepted answer has replaced the text field. */
    isAnswered: state.phase === 'answered' || state.phase === 'leaving',
    answerStyle,
    type: (typed: string) => state.phase === 'typing' && set({ typed }),
    verify,
    advance: () => {
      if (state.phase !== 'answered') return;
      cleanUp();
      crossFade(() => {
        goNext();
        // After the last step, the answer stays visible while the slide animates out.
        if (lesson.currentTotalStepsCompleted < lesson.currentSteps.length) set(start);
      });
    },
  };
};
