import { useMemo, useState } from 'react';
import { Animated } from 'react-native';
import { isWebPlatform, useIsStill } from '@talkvane/themes';

/** How visible a part of the page is, and the ways to let it go and come. */
export const useFade = () => {
  const [opacity] = useState(() => new Animated.Value(1));
  const isStill = useIsStill();
  return useMemo(() => {
    const fade = (toValue: number, ms: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: isStill ? 0 : ms,
        useNativeDriver: !isWebPlatform,
      }).start();
    return {
      opacity,
      fadeOut: (duration = 400) => fade(0, duration),
      fadeIn: () => fade(1, 400),
    };
  }, [opacity, isStill]);
};
