import { animateTo, useAnimatedLoop } from '@talkvane/themes';
import { LinearGradient } from '@talkvane/platform';
import { Animated, useWindowDimensions, type ColorValue } from 'react-native';

export type ShimmerProps = {
  background: ColorValue;
  highlight: ColorValue;
  height: number;
  ms: number;
};

/** The moving highlight of a skeleton. */
export const Shimmer = ({ background, highlight, height, ms }: ShimmerProps) => {
  const { width } = useWindowDimensions();
  const progress = useAnimatedLoop((value) => animateTo(value, 1, { duration: ms }));

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
  return (
    <Animated.View style={{ transform: [{ translateX }] }}>
      <LinearGradient
        colors={[background, background, highlight, background, background]}
        isHorizontal
        style={{ width, height }}
      />
    </Animated.View>
  );
};
