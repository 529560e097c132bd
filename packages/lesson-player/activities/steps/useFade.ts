import { useMemo, useState } from 'react';
import { Animated } from 'react-native';
import { glide } from '@talkvane/themes';

/** How visible a part of the page is, and the ways to let it go and come. */
export const useFade = () => {
  const [opacity] = useState(() => new Animated.Value(1));
  return useMemo(() => {
    const fade = (toValue: number, ms: number) => glide(opacity, toValue, { duration: ms }).start();
    return {
      opacity,
      fadeOut: (duration = 400) => fade(0, duration),
      fadeIn: () => fade(1, 400),
    };
  }, [opacity]);
};
