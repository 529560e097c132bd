import { useMoving } from '@talkvane/themes';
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
  /** How far the bar is filled: a fraction, 1 when full. */
  progress: number;
  style?: StyleProp<ViewStyle>;
  theme?: { colors: { primary: string } };
  /** Tells how far the fill has come, for what stands at its end. */
  onAnimatedViewLayout?: (event: LayoutChangeEvent) => void;
};

const PAUSE_MS = 300;

/** A bar that fills from where it is to where the student is. */
export default function ProgressBar({
  progress,
  style,
  theme = appTheme,
  onAnimatedViewLayout,
}: Props) {
  const filled = useMoving(Math.min(progress, 1), { from: 0, delay: PAUSE_MS, isNative: false });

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
