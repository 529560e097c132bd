import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { LevelCircularProgress } from './LevelCircularProgress';

export type ProgressCirclesProps = {
  liveClassProgressPercent?: number;
  liveClassTaken?: number;
  liveClassRequired?: number;
  unitProgressPercent?: number;
  unitTaken?: number;
  unitRequired?: number;
  practiceProgressPercent?: number;
  practiceTaken?: number;
  labels: Record<'of' | 'liveClasses' | 'units' | 'practices' | 'practicesMaxValue', string>;
};

/** Progress rings for the level's classes, units and practices. */
export const ProgressCircles = memo(function ProgressCircles({
  liveClassProgressPercent,
  liveClassTaken,
  liveClassRequired,
  unitProgressPercent,
  unitTaken,
  unitRequired,
  practiceProgressPercent,
  practiceTaken,
  labels,
}: ProgressCirclesProps) {
  const { color } = useStyledTheme();
  const gauge = { ofLabel: labels.of, size: 150 };
  return (
    <View style={styles.row}>
      <View style={[styles.line, { backgroundColor: color.border }]} />
      <LevelCircularProgress
        {...gauge}
        fill={liveClassProgressPercent}
        currentValue={liveClassTaken}
        maxValue={liveClassRequired}
        description={labels.liveClasses}
        tintColor={color.primary}
      />
      <LevelCircularProgress
        {...gauge}
        fill={unitProgressPercent}
        currentValue={unitTaken}
        maxValue={unitRequired}
        description={labels.units}
        tintColor={color.olive}
      />
      <LevelCircularProgress
        {...gauge}
        fill={practiceProgressPercent}
        currentValue={practiceTaken}
        maxValue={labels.practicesMaxValue}
        description={labels.practices}
        tintColor={color.fuxia}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: 630,
    minHeight: 185,
    paddingHorizontal: 24,
  },
  line: { position: 'absolute', top: 75, left: 0, right: 0, height: 1 },
});
