import { useState } from 'react';
import { Animated } from 'react-native';
import { useReducedMotion } from '@talkvane/themes';
import { incorrectAnimation } from '../../choices';
import { useFeedbackSounds } from '../../sound';
import { useActivityContext, useDelayed } from '../../state';
import { useFade } from './useFade';

const VERDICT_MS = 800;

/** The tries at an answer that is built or written: only a right one ends the step. */
export const useStepTries = () => {
  const { completeCurrentStep } = useActivityContext();
  const { playSuccess, playError } = useFeedbackSounds();
  const later = useDelayed();
  const { opacity, fadeOut, fadeIn } = useFade();
  const [shake] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();

  /** Lets the answer go softly, and come back as what `act` has made of it. */
  const turn = (act: () => void) => {
    fadeOut(600);
    later(VERDICT_MS, () => {
      act();
      fadeIn();
    });
  };
  const translateX = shake.interpolate({ inputRange: [-1, 0, 1], outputRange: [-5, 0, 5] });
  return {
    /** How the answer looks meanwhile. */
    look: { opacity, transform: [{ translateX }] },
    turn,
    accept: (onTurn?: () => void) => {
      playSuccess();
      turn(() => {
        onTurn?.();
        completeCurrentStep();
      });
    },
    refuse: (afterwards: () => void) => {
      playError();
      if (!isStill) incorrectAnimation(shake).start();
      later(VERDICT_MS, afterwards);
    },
  };
};
