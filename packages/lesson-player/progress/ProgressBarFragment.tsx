import { memo, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { glide } from '@talkvane/themes';
import { useLatest } from '@talkvane/utils';
import { useColors } from '../provider';
import { ProgressBubble } from './ProgressBubble';
import { useOnLayout } from './useOnLayout';

type ProgressBarFragmentProps = {
  /** Its place in the bar; a delayed fill starts that many durations late. */
  index: number;
  /** In percent. */
  progress?: number;
  containerStyle?: StyleProp<ViewStyle>;
  progressContainerStyle?: StyleProp<ViewStyle>;
  hasIndexAnimationDelay?: boolean;
  /** Called when a delayed fill stops, at its end or for another one. */
  markAnimationComplete?: () => void;
  animationDurationInMs?: number;
  /** Only a bar that says so has a percentage to show. */
  isProgressLabelVisible?: boolean;
};

/** A track that fills, and behind it a place of no width that carries the percentage. */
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
    glide(fill, Math.min(progress, 100), {
      duration: animationDurationInMs,
      delay: hasIndexAnimationDelay ? index * animationDurationInMs : 0,
      easing: Easing.linear,
    }).start(() => hasIndexAnimationDelay && onStop.current?.());
  }, [fill, progress, hasIndexAnimationDelay, index, animationDurationInMs, onStop]);

  const shift = {
    transform: [
      // A point more than its width: a track's width is rarely whole, and a blue line would stay.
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
