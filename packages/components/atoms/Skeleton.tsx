import { useEffect, useState } from 'react';
import {
  Animated,
  StyleSheet,
  useWindowDimensions,
  View,
  type ColorValue,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { LinearGradient } from '@talkvane/platform';
import { flex, isWebPlatform, useToolkitTheme } from '@talkvane/themes';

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
  const window = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const sweep = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: sweepMs,
        useNativeDriver: !isWebPlatform,
      }),
    );
    sweep.start();
    return sweep.stop;
  }, [progress, sweepMs]);

  const ground = backgroundColor ?? colors.light1;
  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [-window.width, window.width],
  });
  return (
    <View
      aria-hidden
      style={[
        styles.bar,
        { width, height, borderRadius: radius || 4, backgroundColor: ground },
        style,
      ]}
    >
      <Animated.View style={{ transform: [{ translateX }] }}>
        <LinearGradient
          colors={[ground, ground, gradientColor ?? colors.border, ground, ground]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={{ width: window.width, height }}
        />
      </Animated.View>
    </View>
  );
};

export type SkeletonListProps = SkeletonProps & {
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
