import { Animated, Easing } from 'react-native';
import { isWebPlatform } from '@talkvane/themes';

const through = (value: Animated.Value, stops: number[], duration: number) =>
  Animated.sequence(
    stops.map((toValue) =>
      Animated.timing(value, {
        toValue,
        duration,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: !isWebPlatform,
      }),
    ),
  );

/** A short swell, from 0 to 1 and back. `reset` takes it back to its rest at once. */
export const correctAnimation = (value: Animated.Value) => through(value, [1, 0], 150);

/** A shake of the head, between -1 and 1. `reset` takes it back to its rest at once. */
export const incorrectAnimation = (value: Animated.Value) => through(value, [1, -1, 1, -1, 0], 60);
