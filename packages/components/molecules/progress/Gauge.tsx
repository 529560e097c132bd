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

/** A progress ring on a round background, with content in its center. */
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
  const prefersReducedMotion = useReducedMotion();
  const background = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[background, { backgroundColor: color.background }, style]}>
      <AnimatedCircularProgress
        duration={prefersReducedMotion ? 0 : 2 * motion.enter}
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
