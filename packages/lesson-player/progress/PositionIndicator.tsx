import { useAnimatedTo } from '@talkvane/themes';
import { Animated, StyleSheet } from 'react-native';
import { useColors } from '../provider';

const TRACK_HEIGHT = 6;

/** A ring that marks the student's position on a progress bar. */
export const PositionIndicator = ({
  size,
  easing,
  fragmentIndex,
  fragmentWidth,
  fragmentPosition = 0,
  separatorWidth = 0,
  innerColor,
  borderColor,
  borderWidth = 3,
}: {
  size: number;
  easing?: (time: number) => number;
  fragmentIndex: number;
  fragmentWidth: number;
  /** The position within the current segment, from 0 to 1. */
  fragmentPosition?: number;
  separatorWidth?: number;
  innerColor?: string;
  borderColor?: string;
  borderWidth?: number;
}) => {
  const colors = useColors();
  const start = separatorWidth / 2 + (fragmentWidth + separatorWidth) * fragmentIndex;
  const offset = start + fragmentPosition * fragmentWidth + TRACK_HEIGHT / 2 - size;
  const position = useAnimatedTo(offset, { from: 0, duration: 150, easing, isNative: false });

  return (
    <Animated.View
      style={[
        styles.ring,
        {
          top: (TRACK_HEIGHT - size) / 2,
          width: size,
          height: size,
          borderWidth,
          borderColor: borderColor ?? colors.primary,
          backgroundColor: innerColor ?? colors.background,
          transform: [{ translateX: position }],
        },
      ]}
    />
  );
};

const styles = StyleSheet.create({
  ring: { position: 'absolute', left: 0, borderRadius: 50, pointerEvents: 'none' },
});
