import { StyleSheet } from 'react-native';
import { Skeleton, type SkeletonProps } from '@talkvane/components';
import { useColors } from '../provider';

/** A shimmering skeleton bar in the player's colors. */
export const SkeletonPlaceholder = ({
  backgroundColor,
  gradientColor,
  style,
  ...props
}: SkeletonProps) => {
  const colors = useColors();
  return (
    <Skeleton
      {...props}
      backgroundColor={backgroundColor ?? colors.offWhite}
      gradientColor={gradientColor ?? colors.borderColor}
      style={[styles.bar, style]}
    />
  );
};

const styles = StyleSheet.create({ bar: { marginBottom: 8 } });
