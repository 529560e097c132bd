import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useColors } from '../provider';
import { PositionIndicator } from './PositionIndicator';
import { ProgressBarFragment } from './ProgressBarFragment';
import { useOnLayout } from './useOnLayout';

const GAP = 10;

export type ProgressBarProps = {
  /** A segment each. */
  completions?: boolean[];
  currentIndex?: number;
  /** How much of the current segment is done, in percent. */
  currentProgress?: number;
  isIndicatorVisible?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A segment for each slide. When it first shows, those that are done fill one after another. */
export const ProgressBar = ({
  completions = [],
  currentIndex = 0,
  currentProgress = 0,
  isIndicatorVisible = true,
  containerStyle,
}: ProgressBarProps) => {
  const { t } = useTranslation();
  const colors = useColors();
  const [{ width }, onLayout] = useOnLayout();
  const [isFillingUp, setFillingUp] = useState(!(currentProgress > 0));
  // What the student does from now on shows at once.
  if (isFillingUp && currentProgress > 0) setFillingUp(false);

  const total = completions.length;
  const progressOf = (index: number) => {
    if (completions[index]) return 100;
    return index === currentIndex ? currentProgress || 0 : 0;
  };
  const share = width / total;
  // Long lessons keep their segments in sight.
  const gap = Math.min(GAP, share / 2);
  const segment = share - gap;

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
      {completions.map((_, index) => (
        <ProgressBarFragment
          key={index}
          index={index}
          progress={progressOf(index)}
          containerStyle={[styles.segment, { marginHorizontal: gap / 2 }]}
          hasIndexAnimationDelay={isFillingUp}
          markAnimationComplete={() => index === total - 1 && setFillingUp(false)}
        />
      ))}
      {isIndicatorVisible && total > 0 && (
        <PositionIndicator
          offset={gap / 2 + share * currentIndex + (currentProgress / 100) * segment - 7}
          size={10}
          top={-2}
          borderWidth={3}
          borderColor={colors.primary}
          backgroundColor={colors.background}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-evenly' },
  segment: { flex: 1 },
});
