import { View, type ViewStyle } from 'react-native';
import type { SweepProps } from './Sweep';

const across = [
  { from: { transform: 'translateX(-100vw)' }, to: { transform: 'translateX(100vw)' } },
];

/** The browser moves the band by itself: a screen may load a dozen, each drawn anew many times. */
export const Sweep = ({ ground, band, height, ms }: SweepProps) => {
  const [from, to] = [ground, band].map(String);
  const style = {
    width: '100vw',
    height,
    backgroundImage: `linear-gradient(90deg, ${from} 25%, ${to} 50%, ${from} 75%)`,
    animationKeyframes: across,
    animationDuration: `${ms}ms`,
    animationIterationCount: 'infinite',
  };
  return <View style={style as unknown as ViewStyle} />;
};
