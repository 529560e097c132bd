import { Animated, Easing, StyleSheet, type ColorValue } from 'react-native';
import { animateTo, useAnimatedLoop } from '@talkvane/themes';

const DELAY_MS = 1500;
const WAVE_MS = 1200;
const WAVES = 4;

/** Waves behind the play button, which invite the student to press it. They stop after a few seconds. */
export const PlayHint = ({ color }: { color?: ColorValue }) => {
  const wave = useAnimatedLoop(
    (value) => animateTo(value, 1, { duration: WAVE_MS, easing: Easing.out(Easing.quad) }),
    { delay: DELAY_MS, iterations: WAVES },
  );
  return (
    <Animated.View
      aria-hidden
      style={[
        styles.wave,
        {
          backgroundColor: color,
          opacity: wave.interpolate({ inputRange: [0, 0.01, 1], outputRange: [0, 0.35, 0] }),
          transform: [{ scale: wave.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1.3] }) }],
        },
      ]}
    />
  );
};

const styles = StyleSheet.create({
  wave: {
    position: 'absolute',
    left: 8,
    width: 40,
    height: 40,
    borderRadius: 20,
    pointerEvents: 'none',
  },
});
