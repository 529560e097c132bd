import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** A colour that swells to another and back for as long as `glowing` is on. */
export const useAnimatedGlowColor = (
  glowColor = '#000',
  baseColor = '#FFF',
  glowing = false,
  duration = 1000,
  delay = 500,
) => {
  const [glow] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!glowing) return;
    const move = (toValue: number, easing?: (value: number) => number) =>
      Animated.timing(glow, { toValue, duration, easing, useNativeDriver: false });
    const pulse = Animated.loop(
      Animated.sequence([Animated.delay(delay), move(1, Easing.quad), move(0)]),
    );
    pulse.start();
    return () => {
      pulse.stop();
      glow.setValue(0);
    };
  }, [glow, glowing, duration, delay]);
  return glow.interpolate({ inputRange: [0, 1], outputRange: [baseColor, glowColor] });
};
