import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { SweepProps } from './Sweep';

/** The browser moves the band by itself: a screen may load a dozen, each drawn anew many times. */
export const Sweep = ({ ground, band, height, ms }: SweepProps) => {
  const [from, to] = [ground, band].map(String);
  const look = {
    height,
    backgroundImage: `linear-gradient(90deg, ${from} 25%, ${to} 50%, ${from} 75%)`,
    animationDuration: `${ms}ms`,
  };
  return <View style={[styles.band, look as ViewStyle]} />;
};

// Keyframes are only read from a style sheet.
const styles = StyleSheet.create({
  band: {
    width: '100vw',
    animationIterationCount: 'infinite',
    animationKeyframes: [
      { from: { transform: 'translateX(-100vw)' }, to: { transform: 'translateX(100vw)' } },
    ],
  } as unknown as ViewStyle,
});
