import { announce } from '@talkvane/platform';
import { isSameAnswer } from '@talkvane/utils';
import { useState } from 'react';
import { useFeedbackSounds } from '../../sound';
import { useActivityContext, useDelayed } from '../../state';
import { useFade, useShake } from '../steps';
import { countTry } from './spelling';

const VERDICT_MS = 800;

type Phase = 'typing' | 'right' | 'answered' | 'leaving';
const start = {
  typed: '',
  phase: 'typing' as Phase,
  feedback: false,
  hasHint: false,
};

/**
 * The way of an answer that is written: any number of tries, a hint, and on. Who can't know the answer
 * is told it at once.
 */
export const useSpelling = (isTold: boolean) => {
  const lesson = useActivityContext();
  const { currentStep: step, currentStepIndex, visit, completeCurrentStep, goNext } = lesson;
  const { playSuccess, playError } = useFeedbackSounds();
  const later = useDelayed();
  const { opacity, fadeOut, fadeIn } = useFade();
  const { offset, shake } = useShake();
  /** Wrong tries since the last hint, also those of the steps before. */
  const [tries, setTries] = useState(0);

  /** Whoever has written one word writes the next without looking for the field. */
  const [keepsWriting, setKeepsWriting] = useState(false);

  const place = `${visit} ${currentStepIndex}`;
  const [latest, setLatest] = useState({ ...start, place });
  const state = latest.place === place ? latest : { ...start, place };
  const set = (change: Partial<typeof start>) =>
    setLatest((now) => ({ ...(now.place === place ? now : { ...start, place }), ...change }));

  const cleanUp = () => set({ phase: 'leaving', typed: '' });

  const hint = `Hint: ${(!isTold && step?.hint) || (step?.answer ?? '')}`;

  const verify = () => {
    if (state.phase !== 'typing') return;
    if (isSameAnswer(state.typed, `${step?.answer ?? ''}`)) {
      set({ phase: 'right', feedback: false });
      playSuccess();
      fadeOut(600);
      later(VERDICT_MS, () => {
        set({ phase: 'answered' });
        fadeIn();
        completeCurrentStep();
      });
      return;
    }
    const next = state.typed ? countTry(tries, step?.maxHints) : { tries, hasHint: false };
    setTries(next.tries);
    set({ feedback: true, hasHint: state.hasHint || next.hasHint });
    playError();
    if (next.hasHint && !state.hasHint) announce(hint);
    shake();
    later(VERDICT_MS, () => set({ feedback: false }));
  };

  return {
    ...state,
    hasHint: state.hasHint || isTold,
    hint,
    keepsWriting,
    /** Whether the accepted answer stands in the field's place. */
    isAnswered: state.phase === 'answered' || state.phase === 'leaving',
    opacity,
    offset,
    type: (typed: string) => state.phase === 'typing' && set({ typed }),
    verify,
    advance: () => {
      if (state.phase !== 'answered') return;
      cleanUp();
      setKeepsWriting(true);
      fadeOut(600);
      later(VERDICT_MS, () => {
        goNext();
        fadeIn();
      });
    },
  };
};
