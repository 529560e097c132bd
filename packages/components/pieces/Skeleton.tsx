import {
  StyleSheet,
  View,
  type ColorValue,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { flex, usePaperTheme } from '@talkvane/themes';
import { Shimmer } from './Shimmer';

export type SkeletonProps = {
  width?: DimensionValue;
  height?: number;
  radius?: number;
  backgroundColor?: ColorValue;
  /** The color of the moving highlight. */
  gradientColor?: ColorValue;
  sweepMs?: number;
  style?: StyleProp<ViewStyle>;
};

/** A gray placeholder for content that is loading. */
export const Skeleton = ({
  width = '100%',
  height = 22,
  radius,
  backgroundColor,
  gradientColor,
  sweepMs = 2000,
  style,
}: SkeletonProps) => {
  const { colors } = usePaperTheme();
  const background = backgroundColor ?? colors.light1;
  return (
    <View
      aria-hidden
      style={[
        styles.bar,
        { width, height, borderRadius: radius || 4, backgroundColor: background },
        style,
      ]}
    >
      <Shimmer
        background={background}
        highlight={gradientColor ?? colors.border}
        height={height}
        ms={sweepMs}
      />
    </View>
  );
};

type SkeletonListProps = SkeletonProps & {
  skeletons: Pick<SkeletonProps, 'width' | 'height'>[];
  orientation?: 'horizontal' | 'vertical';
  containerStyle?: StyleProp<ViewStyle>;
};

export const SkeletonList = ({
  skeletons,
  orientation = 'horizontal',
  containerStyle,
  ...bar
}: SkeletonListProps) => (
  <View
    style={[
      flex('justify-content-between'),
      orientation === 'horizontal'
        ? flex('flex-row', 'align-items-center')
        : flex('flex-column', 'align-items-start'),
      containerStyle,
    ]}
  >
    {skeletons.map(({ width, height }, index) => (
      <Skeleton key={index} width={width} height={height} {...bar} />
    ))}
  </View>
);

const styles = StyleSheet.create({ bar: { overflow: 'hidden' } });
