import { useState } from 'react';
import { Animated } from 'react-native';
import { useIsStill } from '@talkvane/themes';
import { incorrectAnimation } from '../../choices';

/** Where something stands sideways that shakes after a wrong answer. */
export const useShake = () => {
  const [value] = useState(() => new Animated.Value(0));
  const isStill = useIsStill();
  return {
    offset: value.interpolate({ inputRange: [-1, 0, 1], outputRange: [-5, 0, 5] }),
    shake: () => {
      if (!isStill) incorrectAnimation(value).start();
    },
  };
};
