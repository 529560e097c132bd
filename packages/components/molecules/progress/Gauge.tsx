import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import {
  AnimatedCircularProgress,
  type AnimatedCircularProgressProps,
} from 'react-native-circular-progress';
import { motion, useReducedMotion, useStyledTheme } from '@talkvane/themes';

export type GaugeProps = Omit<
  AnimatedCircularProgressProps,
  'children' | 'size' | 'style' | 'width'
> & {
  size: number;
  width?: number;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A ring that fills up from its top, on a round ground with what it counts. */
export const Gauge = ({
  size,
  width = 8,
  backgroundWidth = 5,
  backgroundColor,
  children,
  style,
  ...ring
}: GaugeProps) => {
  const { color } = useStyledTheme();
  const isStill = useReducedMotion();
  const ground = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[ground, { backgroundColor: color.background }, style]}>
      <AnimatedCircularProgress
        duration={isStill ? 0 : 2 * motion.enter}
        {...ring}
        size={size}
        width={width}
        backgroundWidth={backgroundWidth}
        backgroundColor={backgroundColor || color.border}
        rotation={0}
      >
        {() => children}
      </AnimatedCircularProgress>
    </View>
  );
};
