import { useState, type PropsWithChildren } from 'react';
import {
  Animated,
  Easing,
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useDidUpdateEffect, useSafeState } from '@talkvane/components';
import { animateTo } from '@talkvane/themes';
import { useLessonContext } from '../provider';
import { SkeletonPlaceholder } from './SkeletonPlaceholder';
import { SWITCH_MS } from './useTranslatedText';

/** The skeleton bars. Each bar is only shown if the height of the text is greater than `above`. */
const bars: { above: number; width: DimensionValue; marginBottom?: number }[] = [
  { above: -1, width: '100%' },
  { above: 70, width: '70%', marginBottom: 20 },
  { above: 140, width: '100%' },
  { above: 210, width: '40%' },
];

export type TranslationSkeletonProps = PropsWithChildren<{
  animationDuration?: number;
  hasTranslation?: boolean;
  skeletonBackgroundColor?: string;
  skeletonGradientColor?: string;
  /** The style of every bar. */
  skeletonStyle?: StyleProp<ViewStyle>;
  /** The style of the text, so that the bars are aligned with it. */
  style?: StyleProp<TextStyle>;
}>;

/** Replaces a text with shimmering bars for a moment when the student switches its language. */
export const TranslationSkeletonContainer = ({
  animationDuration = SWITCH_MS,
  hasTranslation = false,
  children,
  skeletonBackgroundColor,
  skeletonGradientColor,
  skeletonStyle,
  style,
}: TranslationSkeletonProps) => {
  const { translationActive } = useLessonContext();
  /** The animation's phase: 0 shows the text, 1 to 3 the bars, and 4 the text again. */
  const [phase] = useState(() => new Animated.Value(0));
  const [isRunning, setRunning] = useSafeState(false);
  const [height, setHeight] = useSafeState(0);

  useDidUpdateEffect(() => {
    if (!hasTranslation) return;
    const runTo = (toValue: number) =>
      animateTo(phase, toValue, { duration: animationDuration / 2, easing: Easing.linear });
    setRunning(true);
    // If the student switches again, a new animation interrupts this one and continues from its value.
    Animated.sequence([runTo(2), runTo(4)]).start(({ finished }) => {
      if (!finished) return;
      setRunning(false);
      phase.setValue(0);
    });
  }, [translationActive, hasTranslation]);

  const fade = (inputRange: number[], outputRange: number[]) => ({
    opacity: phase.interpolate({ inputRange, outputRange, extrapolate: 'clamp' }),
  });
  const { textAlign } = StyleSheet.flatten(style) ?? {};
  return (
    <View>
      <Animated.View
        style={fade([0, 0.5, 3, 4], [1, 0, 0, 1])}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {children}
      </Animated.View>
      {isRunning && (
        <Animated.View
          style={[
            style,
            styles.layer,
            textAlign === 'center' && styles.centered,
            { maxHeight: height },
            fade([0, 1, 3, 3.5], [0, 1, 1, 0]),
          ]}
        >
          {bars
            .filter(({ above }) => height > above)
            .map(({ above, width, marginBottom }) => (
              <SkeletonPlaceholder
                key={above}
                width={width}
                backgroundColor={skeletonBackgroundColor}
                gradientColor={skeletonGradientColor}
                style={[marginBottom !== undefined && { marginBottom }, skeletonStyle]}
              />
            ))}
        </Animated.View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
  centered: { alignItems: 'center' },
});
