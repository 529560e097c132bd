import { useState } from 'react';
import { Animated } from 'react-native';
import { glide } from '@talkvane/themes';

/** How visible a part of the page is, and the ways to let it go and come. */
export const useFade = () => {
  const [opacity] = useState(() => new Animated.Value(1));
  const fade = (toValue: number, duration = 400) => glide(opacity, toValue, { duration }).start();
  return {
    opacity,
    fadeOut: (duration?: number) => fade(0, duration),
    fadeIn: () => fade(1),
  };
};
