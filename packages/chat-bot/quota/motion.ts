import { Animated, Easing } from 'react-native';
import { glide, useRounds } from '@talkvane/themes';

type Way = { delay?: number; duration: number };

/** Moves something there and back, for ever. */
export const useSwing = ({ delay, duration }: Way) => {
  const way = { duration, easing: Easing.inOut(Easing.quad) };
  return useRounds((value) => Animated.sequence([glide(value, 1, way), glide(value, 0, way)]), {
    delay,
  });
};

/** Moves something there, and again from the start. */
export const useFlight = ({ delay, duration }: Way) =>
  useRounds((value) => glide(value, 1, { duration, easing: Easing.out(Easing.quad) }), { delay });
