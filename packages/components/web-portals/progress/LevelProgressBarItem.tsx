import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { TooltipBalloon } from '../pieces/TooltipBalloon';
import { InterText } from '../../pieces/InterText';
import { Icon } from '../../icons/Icon';

const WIDTH = 70;

type LevelProgressBarItemProps = {
  levelName?: string;
  progressPercent?: number;
  isActive?: boolean;
  isFinished?: boolean;
  isFirst?: boolean;
  isLast?: boolean;
};

/** One level in the course's progress bar. The student's current level shows its percentage. */
export const LevelProgressBarItem = memo(function LevelProgressBarItem({
  levelName,
  progressPercent,
  isActive,
  isFinished,
  isFirst,
  isLast,
}: LevelProgressBarItemProps) {
  const { color } = useStyledTheme();
  const percent = Math.round(progressPercent || 0);
  const fill = Math.floor((WIDTH * percent) / 100);
  const corners = [isFirst && styles.first, isLast && styles.last];
  return (
    <View style={[styles.cell, isLast && styles.atEnd]}>
      <View
        style={[
          styles.track,
          corners,
          { backgroundColor: isFinished ? color.accentDark : color.border },
        ]}
      >
        {isActive && (
          <>
            <View
              style={[styles.fill, corners, { width: fill, backgroundColor: color.accentDark }]}
            />
            <View aria-hidden style={[styles.marker, { left: fill - 7.5 }]}>
              <View style={[styles.gap, { backgroundColor: color.background }]} />
              <Icon
                name="plane"
                type="solid"
                size={15}
                color={color.primary}
                style={styles.plane}
              />
            </View>
            <TooltipBalloon
              progressPercent={percent}
              style={[styles.balloon, { left: fill - 26.5 }]}
            />
          </>
        )}
      </View>
      <InterText
        fontType={isActive ? 'semiBold' : 'regular'}
        fontSize={12}
        textAlign="center"
        color={isFinished || isActive ? color.black : color.dark3}
      >
        {levelName}
      </InterText>
    </View>
  );
});

const styles = StyleSheet.create({
  cell: { width: WIDTH, flexGrow: 1, alignItems: 'center', marginRight: 10 },
  atEnd: { marginRight: 0 },
  track: { width: WIDTH, height: 8, marginBottom: 8 },
  first: { borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  last: { borderTopRightRadius: 4, borderBottomRightRadius: 4 },
  fill: { height: 8 },
  marker: { position: 'absolute', top: 0 },
  gap: { position: 'absolute', left: -3, width: 21, height: 8 },
  plane: { top: -3 },
  balloon: { top: -42, width: 53 },
});
