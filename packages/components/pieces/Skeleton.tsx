import {
  StyleSheet,
  View,
  type ColorValue,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { flex, useToolkitTheme } from '@talkvane/themes';
import { Sweep } from './Sweep';

export type SkeletonProps = {
  width?: DimensionValue;
  height?: number;
  radius?: number;
  backgroundColor?: ColorValue;
  /** The light band that sweeps across. */
  gradientColor?: ColorValue;
  sweepMs?: number;
  style?: StyleProp<ViewStyle>;
};

/** A grey bar in the place of something that loads. */
export const Skeleton = ({
  width = '100%',
  height = 22,
  radius,
  backgroundColor,
  gradientColor,
  sweepMs = 2000,
  style,
}: SkeletonProps) => {
  const { colors } = useToolkitTheme();
  const ground = backgroundColor ?? colors.light1;
  return (
    <View
      aria-hidden
      style={[
        styles.bar,
        { width, height, borderRadius: radius || 4, backgroundColor: ground },
        style,
      ]}
    >
      <Sweep ground={ground} band={gradientColor ?? colors.border} height={height} ms={sweepMs} />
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
