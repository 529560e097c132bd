import { useAnimatedTo } from '@talkvane/themes';
import {
  Animated,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { theme as appTheme } from '../look/theme';

type Props = {
  /** The progress, from 0 to 1. */
  progress: number;
  style?: StyleProp<ViewStyle>;
  theme?: { colors: { primary: string } };
  /** Called whenever the filled part changes its width, so that a bubble can move along with it. */
  onAnimatedViewLayout?: (event: LayoutChangeEvent) => void;
};

const PAUSE_MS = 300;

/** A progress bar that is animated to each new value. */
export default function ProgressBar({
  progress,
  style,
  theme = appTheme,
  onAnimatedViewLayout,
}: Props) {
  const filled = useAnimatedTo(Math.min(progress, 1), {
    from: 0,
    delay: PAUSE_MS,
    isNative: false,
  });

  const width = filled.interpolate({
    inputRange: [0, 1],
    outputRange: ['0%', '100%'],
    extrapolate: 'clamp',
  });
  return (
    <View style={[styles.track, style]}>
      <Animated.View
        onLayout={onAnimatedViewLayout}
        style={[styles.fill, { width, backgroundColor: theme.colors.primary }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 5, borderRadius: 8, backgroundColor: '#e9ecef' },
  fill: { height: '100%', borderRadius: 8 },
});
