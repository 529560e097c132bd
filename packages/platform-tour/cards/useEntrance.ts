import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { isWebPlatform, useMotion } from '@talkvane/themes';

const ENTRANCE_MS = 600;

/** Runs from 0 to 1 once, as a card comes in. */
export const useEntrance = () => {
  const duration = useMotion().enter ? ENTRANCE_MS : 0;
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const entrance = Animated.timing(progress, {
      toValue: 1,
      duration,
      useNativeDriver: !isWebPlatform,
    });
    entrance.start();
    return entrance.stop;
  }, [progress, duration]);
  return progress;
};
