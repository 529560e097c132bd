import { useFocusEffect } from '@react-navigation/native';
import { isWebPlatform, motion, useReducedMotion } from '@talkvane/themes';
import { useCallback, useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

/**
 * In browsers, fades a screen in when the screen above it closes. The animation needs no reset, because
 * browsers restart it whenever the hidden screen appears again.
 */
export const useFadeInOnReturn = () => {
  const prefersReducedMotion = useReducedMotion();
  const [wasLeft, setWasLeft] = useState(false);
  useFocusEffect(useCallback(() => () => setWasLeft(true), []));
  return [styles.screen, isWebPlatform && wasLeft && !prefersReducedMotion && styles.fadeIn];
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  fadeIn: {
    animationDuration: `${motion.change}ms`,
    animationKeyframes: [{ from: { opacity: 0.4 }, to: { opacity: 1 } }],
  } as ViewStyle,
});
