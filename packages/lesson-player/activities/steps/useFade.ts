import { useState } from 'react';
import { Animated } from 'react-native';
import { animateTo } from '@talkvane/themes';

/** An animated opacity with functions to fade out and in. */
export const useFade = () => {
  const [opacity] = useState(() => new Animated.Value(1));
  const fade = (toValue: number, duration = 400) =>
    animateTo(opacity, toValue, { duration }).start();
  return {
    opacity,
    fadeOut: (duration?: number) => fade(0, duration),
    fadeIn: () => fade(1),
  };
};
