import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { PositionIndicator } from './PositionIndicator';
import { ProgressBarFragment } from './ProgressBarFragment';
import { useOnLayout } from './useOnLayout';

const GAP = 10;
/** Longer lessons get a bar without segments, because thinner segments can't be told apart. */
const MAX_SEGMENTS = 50;

export type ProgressBarProps = {
  /** One entry for each slide: whether the student has completed it. */
  completions?: boolean[];
  currentIndex?: number;
  /** The progress within the current slide, in percent. */
  currentProgress?: number;
  isIndicatorVisible?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A progress bar with a segment for each slide. On mount, the completed segments fill one after another. */
export const ProgressBar = ({
  completions = [],
  currentIndex = 0,
  currentProgress = 0,
  isIndicatorVisible = true,
  containerStyle,
}: ProgressBarProps) => {
  const { t } = useTranslation();
  const [{ width }, onLayout] = useOnLayout();
  const [isFillingUp, setFillingUp] = useState(!(currentProgress > 0));
  // Ends the initial animation once the student makes progress, so that segments fill without a delay.
  if (isFillingUp && currentProgress > 0) setFillingUp(false);

  const total = completions.length;
  const isSegmented = total <= MAX_SEGMENTS;
  const share = width / total;
  const gap = !isSegmented ? 0 : width ? Math.min(GAP, share / 2) : GAP;
  const segmentStyle = useMemo(() => ({ flex: 1, marginHorizontal: gap / 2 }), [gap]);
  const endFillingUp = useCallback(() => setFillingUp(false), []);

  const fills = completions.map((isComplete, index) => {
    if (isComplete) return 100;
    return index === currentIndex ? currentProgress || 0 : 0;
  });
  const tracks = isSegmented ? fills : [fills.reduce((sum, fill) => sum + fill) / total];

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('nav.progress')}
      aria-valuemin={0}
      aria-valuemax={total}
      aria-valuenow={completions.filter(Boolean).length}
      onLayout={onLayout}
      style={[styles.bar, containerStyle]}
    >
      {tracks.map((progress, index) => (
        <ProgressBarFragment
          key={index}
          index={index}
          progress={progress}
          containerStyle={segmentStyle}
          hasIndexAnimationDelay={isFillingUp}
          markAnimationComplete={index === tracks.length - 1 ? endFillingUp : undefined}
        />
      ))}
      {isIndicatorVisible && total > 0 && (
        <PositionIndicator
          size={10}
          fragmentIndex={currentIndex}
          fragmentPosition={currentProgress / 100}
          fragmentWidth={share - gap}
          separatorWidth={gap}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
