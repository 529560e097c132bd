import { Animated, Easing } from 'react-native';
import { animateTo } from '@talkvane/themes';

const through = (value: Animated.Value, stops: [toValue: number, duration: number][]) =>
  Animated.sequence(
    stops.map(([toValue, duration]) =>
      animateTo(value, toValue, { duration, easing: Easing.inOut(Easing.quad) }),
    ),
  );

/** Makes a right answer bounce. The movement is small, because an answer can be as wide as a phone. */
export const correctAnimation = (value: Animated.Value) =>
  through(value, [
    [0.5, 100],
    [-0.3, 110],
    [0.12, 80],
    [0, 60],
  ]);

/** Makes a wrong answer shake, less and less. The value stays between -1 and 1. */
export const incorrectAnimation = (value: Animated.Value) =>
  through(value, [
    [1, 60],
    [-0.8, 80],
    [0.5, 80],
    [-0.2, 70],
    [0, 60],
  ]);
