import { Animated, Easing, StyleSheet, type ColorValue } from 'react-native';
import { glide, useRounds } from '@talkvane/themes';

const AFTER_MS = 1500;
const WAVE_MS = 1200;
const WAVES = 4;

/** Waves that go out from the play button until they have been seen. */
export const Invitation = ({ color }: { color?: ColorValue }) => {
  const wave = useRounds(
    (value) => glide(value, 1, { duration: WAVE_MS, easing: Easing.out(Easing.quad) }),
    { delay: AFTER_MS, iterations: WAVES },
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
  /** Under the button, whose place it has. */
  wave: {
    position: 'absolute',
    left: 8,
    width: 40,
    height: 40,
    borderRadius: 20,
    pointerEvents: 'none',
  },
});
