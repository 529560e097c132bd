import { useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '@talkvane/themes';
import { incorrectAnimation } from '../../choices';
import { useFeedbackSounds } from '../../sound';
import { useActivityContext, useStepTimeout } from '../../state';
import { useFade } from './useFade';

const VERDICT_MS = 800;

/** Handles the tries at a typed or assembled answer. Only a right answer completes the step. */
export const useStepTries = () => {
  const { completeCurrentStep } = useActivityContext();
  const { playSuccess, playError } = useFeedbackSounds();
  const setStepTimeout = useStepTimeout();
  const { opacity, fadeOut, fadeIn } = useFade();
  const [shake] = useState(() => new Animated.Value(0));
  const prefersReducedMotion = useReducedMotion();

  /** Fades the answer out, calls `act` to change it, and fades the new content in. */
  const crossFade = (act: () => void) => {
    fadeOut(600);
    setStepTimeout(VERDICT_MS, () => {
      act();
      fadeIn();
    });
  };
  const translateX = shake.interpolate({ inputRange: [-1, 0, 1], outputRange: [-5, 0, 5] });
  return {
    /** The style that fades the answer out and in, and shakes a wrong one. */
    answerStyle: { opacity, transform: [{ translateX }] },
    crossFade,
    accept: (onFadedOut?: () => void) => {
      playSuccess();
      crossFade(() => {
        onFadedOut?.();
        completeCurrentStep();
      });
    },
    reject: (onVerdictEnd: () => void) => {
      playError();
      if (!prefersReducedMotion) incorrectAnimation(shake).start();
      setStepTimeout(VERDICT_MS, onVerdictEnd);
    },
  };
};
