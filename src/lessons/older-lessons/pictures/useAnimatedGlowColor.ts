import { glide, useRounds } from '@talkvane/themes';
import { Animated, Easing } from 'react-native';

/** A colour that swells to another and back for as long as `glowing` is on. */
export const useAnimatedGlowColor = (
  glowColor = '#000',
  baseColor = '#FFF',
  glowing = false,
  duration = 1000,
  delay = 500,
) => {
  const way = { duration, isNative: false };
  const glow = useRounds(
    (value) =>
      Animated.sequence([
        Animated.delay(delay),
        glide(value, 1, { ...way, easing: Easing.quad }),
        glide(value, 0, way),
      ]),
    { isOn: glowing },
  );
  return glow.interpolate({ inputRange: [0, 1], outputRange: [baseColor, glowColor] });
};
