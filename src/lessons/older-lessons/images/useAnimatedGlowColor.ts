import { animateTo, useAnimatedLoop } from '@talkvane/themes';
import { Animated, Easing } from 'react-native';

/** A color that changes from `baseColor` to `glowColor` and back while `glowing` is true. */
export const useAnimatedGlowColor = (
  glowColor = '#000',
  baseColor = '#FFF',
  glowing = false,
  duration = 1000,
  delay = 500,
) => {
  const config = { duration, isNative: false };
  const glow = useAnimatedLoop(
    (value) =>
      Animated.sequence([
        Animated.delay(delay),
        animateTo(value, 1, { ...config, easing: Easing.quad }),
        animateTo(value, 0, config),
      ]),
    { isOn: glowing },
  );
  return glow.interpolate({ inputRange: [0, 1], outputRange: [baseColor, glowColor] });
};
