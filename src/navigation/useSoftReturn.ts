import { useFocusEffect } from '@react-navigation/native';
import { isWebPlatform, motion, useReducedMotion } from '@talkvane/themes';
import { useCallback, useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

/**
 * The style of a screen that fades in when what covered it has closed. Phones glide by themselves;
 * browsers would cut. They play an animation anew whenever its element shows again.
 */
export const useSoftReturn = () => {
  const isStill = useReducedMotion();
  const [wasLeft, setWasLeft] = useState(false);
  useFocusEffect(useCallback(() => () => setWasLeft(true), []));
  return [styles.screen, isWebPlatform && wasLeft && !isStill && styles.fadeIn];
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  fadeIn: {
    animationDuration: `${motion.change}ms`,
    animationKeyframes: [{ from: { opacity: 0.4 }, to: { opacity: 1 } }],
  } as ViewStyle,
});
