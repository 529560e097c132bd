import { Animated, Easing } from 'react-native';
import { glide } from '@talkvane/themes';

const through = (value: Animated.Value, stops: [toValue: number, duration: number][]) =>
  Animated.sequence(
    stops.map(([toValue, duration]) =>
      glide(value, toValue, { duration, easing: Easing.inOut(Easing.quad) }),
    ),
  );

/**
 * Springs up, as far as a phone's width allows, and back past its rest before it settles. `reset` takes
 * it back to its rest at once.
 */
export const correctAnimation = (value: Animated.Value) =>
  through(value, [
    [0.5, 100],
    [-0.3, 110],
    [0.12, 80],
    [0, 60],
  ]);

/**
 * A shake of the head that dies away, between -1 and 1. `reset` takes it back to its rest at once.
 */
export const incorrectAnimation = (value: Animated.Value) =>
  through(value, [
    [1, 60],
    [-0.8, 80],
    [0.5, 80],
    [-0.2, 70],
    [0, 60],
  ]);
