import { useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '@talkvane/themes';
import { incorrectAnimation } from '../../choices';
import { useFeedbackSounds } from '../../sound';
import { useActivityContext, useDelayed } from '../../state';
import { useFade } from './useFade';

const VERDICT_MS = 800;

/** Handles the tries at an answer that is put together or typed. Only a right answer completes the step. */
export const useStepTries = () => {
  const { completeCurrentStep } = useActivityContext();
  const { playSuccess, playError } = useFeedbackSounds();
  const later = useDelayed();
  const { opacity, fadeOut, fadeIn } = useFade();
  const [shake] = useState(() => new Animated.Value(0));
  const prefersReducedMotion = useReducedMotion();

  /** Fades the answer out, runs `act`, and fades the result in. */
  const crossFade = (act: () => void) => {
    fadeOut(600);
    later(VERDICT_MS, () => {
      act();
      fadeIn();
    });
  };
  const translateX = shake.interpolate({ inputRange: [-1, 0, 1], outputRange: [-5, 0, 5] });
  return {
    /** The answer's animated style. */
    look: { opacity, transform: [{ translateX }] },
    crossFade,
    accept: (onTurn?: () => void) => {
      playSuccess();
      crossFade(() => {
        onTurn?.();
        completeCurrentStep();
      });
    },
    refuse: (afterwards: () => void) => {
      playError();
      if (!prefersReducedMotion) incorrectAnimation(shake).start();
      later(VERDICT_MS, afterwards);
    },
  };
};
