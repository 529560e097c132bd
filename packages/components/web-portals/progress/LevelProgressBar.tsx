import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LevelUuid } from '@talkvane/shared-types';
import { useStyledTheme } from '@talkvane/themes';
import { LevelProgressBarItem } from './LevelProgressBarItem';

const levels = Object.values(LevelUuid);

/** Returns the level for a number from "1" to "8", and the first level for anything else. */
export const getLevelUuidFromLevelNumber = (levelNumber?: string) =>
  levels.find((_level, index) => levelNumber === `${index + 1}`) ?? LevelUuid.ONE;

export type LevelProgressBarProps = {
  activeLevelNumber?: string;
  activeLevelProgressPercent?: number;
  levelNameByUuid: Readonly<Partial<Record<string, string>>>;
};

/** The eight levels of the course, with the student's progress. */
export const LevelProgressBar = memo(function LevelProgressBar({
  activeLevelNumber,
  activeLevelProgressPercent,
  levelNameByUuid,
}: LevelProgressBarProps) {
  const { color } = useStyledTheme();
  const activeLevel = getLevelUuidFromLevelNumber(activeLevelNumber);
  return (
    <View style={[styles.row, { borderColor: color.border }]}>
      {levels.map((level, index) => (
        <LevelProgressBarItem
          key={level}
          levelName={levelNameByUuid[level]}
          progressPercent={activeLevelProgressPercent}
          isActive={level === activeLevel}
          isFinished={Number(activeLevelNumber) > index + 1}
          isFirst={index === 0}
          isLast={index === levels.length - 1}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', maxWidth: 630, paddingTop: 20, borderTopWidth: 1 },
});
