import { glide, useRounds } from '@talkvane/themes';
import { LinearGradient } from '@talkvane/platform';
import { Animated, useWindowDimensions, type ColorValue } from 'react-native';

export type SweepProps = { ground: ColorValue; band: ColorValue; height: number; ms: number };

/** A light band that crosses what loads, again and again. */
export const Sweep = ({ ground, band, height, ms }: SweepProps) => {
  const { width } = useWindowDimensions();
  const progress = useRounds((value) => glide(value, 1, { duration: ms }));

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
  return (
    <Animated.View style={{ transform: [{ translateX }] }}>
      <LinearGradient
        colors={[ground, ground, band, ground, ground]}
        isAcross
        style={{ width, height }}
      />
    </Animated.View>
  );
};
