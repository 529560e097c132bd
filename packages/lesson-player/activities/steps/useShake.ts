import { useMemo, useState } from 'react';
import { Animated } from 'react-native';
import { incorrectAnimation } from '../../choices';

/** Where something stands sideways that shakes after a wrong answer. */
export const useShake = () => {
  const [value] = useState(() => new Animated.Value(0));
  return useMemo(
    () => ({
      offset: value.interpolate({ inputRange: [-1, 0, 1], outputRange: [-5, 0, 5] }),
      shake: () => incorrectAnimation(value).start(),
    }),
    [value],
  );
};
