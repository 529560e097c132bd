import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { GamificationPoints } from '../gamification/GamificationPoints';
import type { GamificationActivityType } from '../gamification/game';
import { LiveClassTeacherTypeBanner } from '../live-classes/teacher-type/LiveClassTeacherTypeBanner';
import { Heading } from '../ui';
import StudyBundleProgress from './StudyBundleProgress';

type Progress = { title?: string; isSecondary?: boolean; taken?: number; required?: number };

type Props = {
  title: string;
  /**
   * The numbers for a progress bar, or an array for several bars. Memoize this value, because a new object
   * re-renders the header.
   */
  progress?: Progress | Progress[];
  style?: StyleProp<ViewStyle>;
  progressBarStyle?: StyleProp<ViewStyle>;
  /** For live classes only: shows the preferred type of teacher, if the student can change it. */
  showTeacherTypeBanner?: boolean;
  /** Rendered beside the title. */
  action?: ReactNode;
  /** The type of activity whose points are shown below the progress. */
  gamificationPointsType?: GamificationActivityType | '';
};

/** The header of every section of the home. */
export const SectionHeader = memo(function SectionHeader({
  title,
  progress = [],
  style,
  progressBarStyle,
  showTeacherTypeBanner = false,
  action,
  gamificationPointsType,
}: Props) {
  return (
    <View style={[styles.block, style]}>
      <View style={styles.head}>
        <Heading level="title" aria-level={2} style={styles.title}>
          {title}
        </Heading>
        {action}
      </View>
      {showTeacherTypeBanner && <LiveClassTeacherTypeBanner />}
      {[progress].flat().map((row, index) => (
        <StudyBundleProgress
          key={index}
          current={row.taken ?? 0}
          required={row.required ?? 0}
          title={row.title}
          isSecondary={row.isSecondary}
          style={styles.row}
          progressBarStyle={progressBarStyle}
        />
      ))}
      {!!gamificationPointsType && (
        <GamificationPoints type={gamificationPointsType} containerStyle={styles.points} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  block: { paddingTop: 10 },
  head: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 16 },
  title: { flex: 1, marginVertical: 8 },
  row: { marginHorizontal: 16, marginBottom: 14 },
  points: { marginHorizontal: 16 },
});
