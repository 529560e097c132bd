import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, type ColorValue } from 'react-native';
import { isWebPlatform, useIsStill } from '@talkvane/themes';

const AFTER_MS = 1500;
const WAVE_MS = 1200;
const WAVES = 4;

/** Waves that go out from the play button until they have been seen. */
export const Invitation = ({ color }: { color?: ColorValue }) => {
  const [wave] = useState(() => new Animated.Value(0));
  const isStill = useIsStill();
  useEffect(() => {
    if (isStill) return;
    const motion = Animated.sequence([
      Animated.delay(AFTER_MS),
      Animated.loop(
        Animated.timing(wave, {
          toValue: 1,
          duration: WAVE_MS,
          easing: Easing.out(Easing.quad),
          useNativeDriver: !isWebPlatform,
        }),
        { iterations: WAVES },
      ),
    ]);
    motion.start();
    return () => motion.stop();
  }, [wave, isStill]);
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
