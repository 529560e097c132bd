import { memo, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { animateTo } from '@talkvane/themes';
import { useLatest } from '@talkvane/utils';
import { useColors } from '../provider';
import { ProgressBubble } from './ProgressBubble';
import { useOnLayout } from './useOnLayout';

type ProgressBarFragmentProps = {
  index: number;
  /** The filled share of the segment, in percent. */
  progress?: number;
  containerStyle?: StyleProp<ViewStyle>;
  progressContainerStyle?: StyleProp<ViewStyle>;
  /** Whether the segment waits until the segments before it are filled. */
  hasIndexAnimationDelay?: boolean;
  /** Called when the fill animation ends or is interrupted, but only with `hasIndexAnimationDelay`. */
  markAnimationComplete?: () => void;
  animationDurationInMs?: number;
  /** Fades the label with the percentage in or out. Without this prop, the segment has no label. */
  isProgressLabelVisible?: boolean;
};

/** A segment of a progress bar. The label with the percentage follows the end of the fill. */
export const ProgressBarFragment = memo(function ProgressBarFragment({
  index,
  progress = 0,
  containerStyle,
  progressContainerStyle,
  hasIndexAnimationDelay = false,
  markAnimationComplete,
  animationDurationInMs = 150,
  isProgressLabelVisible,
}: ProgressBarFragmentProps) {
  const colors = useColors();
  const [{ width }, onLayout] = useOnLayout();
  const [fill] = useState(() => new Animated.Value(0));
  const onStop = useLatest(markAnimationComplete);

  useEffect(() => {
    if (Number.isNaN(progress)) return;
    animateTo(fill, Math.min(progress, 100), {
      duration: animationDurationInMs,
      delay: hasIndexAnimationDelay ? index * animationDurationInMs : 0,
      easing: Easing.linear,
    }).start(() => hasIndexAnimationDelay && onStop.current?.());
  }, [fill, progress, hasIndexAnimationDelay, index, animationDurationInMs, onStop]);

  const shift = {
    transform: [
      // Moves the fill one point farther than its width. Otherwise, rounding could leave a blue line at 0 %.
      { translateX: fill.interpolate({ inputRange: [0, 100], outputRange: [-width - 1, 0] }) },
    ],
  };
  return (
    <>
      <View style={[styles.track, { backgroundColor: colors.grayLight }, containerStyle]}>
        <Animated.View
          onLayout={onLayout}
          style={[
            styles.fill,
            { backgroundColor: colors.primary, opacity: width ? 1 : 0 },
            progressContainerStyle,
            shift,
          ]}
        />
      </View>
      {isProgressLabelVisible !== undefined && (
        <Animated.View style={shift}>
          <ProgressBubble
            value={`${Math.round(progress) || 0}%`}
            isVisible={isProgressLabelVisible}
          />
        </Animated.View>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  track: { height: 6, borderRadius: 10, overflow: 'hidden' },
  fill: { ...StyleSheet.absoluteFill, borderRadius: 10 },
});
