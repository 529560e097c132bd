import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { GamificationPoints } from '../../gamification/GamificationPoints';
import type { GamificationActivityType } from '../../gamification/game';
import { LiveClassTeacherTypeBanner } from '../../live-classes/teacher-type/LiveClassTeacherTypeBanner';
import { Heading, RefreshButton } from '../../ui';
import { useHomeRefresh } from '../useHomeRefresh';
import StudyBundleProgress from './StudyBundleProgress';

type Progress = { title?: string; isSecondary?: boolean; taken?: number; required?: number };

type Props = {
  title: string;
  /** A row for each progress; give the same list as long as nothing changes. */
  progress?: Progress | Progress[];
  style?: StyleProp<ViewStyle>;
  progressBarStyle?: StyleProp<ViewStyle>;
  /** For live classes only, which tell whether the kind of teacher can be changed. */
  showTeacherTypeBanner?: boolean;
  /** Of the home's first section. */
  hasRefresh?: boolean;
  /** The kind of activity whose points end the header. */
  gamificationPointsType?: GamificationActivityType | '';
};

const RefreshHome = () => {
  const { isRefreshing, refresh } = useHomeRefresh();
  return <RefreshButton refreshing={isRefreshing} onPress={refresh} />;
};

/** What every section of the home opens with. */
export const SectionHeader = memo(function SectionHeader({
  title,
  progress = [],
  style,
  progressBarStyle,
  showTeacherTypeBanner = false,
  hasRefresh = false,
  gamificationPointsType,
}: Props) {
  return (
    <View style={[styles.block, style]}>
      <View style={styles.head}>
        <Heading level="title" aria-level={2} style={styles.title}>
          {title}
        </Heading>
        {hasRefresh && <RefreshHome />}
      </View>
      {showTeacherTypeBanner && <LiveClassTeacherTypeBanner />}
      <View style={styles.counts}>
        <View style={styles.rows}>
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
        </View>
        {!!gamificationPointsType && (
          <GamificationPoints type={gamificationPointsType} containerStyle={styles.points} />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { paddingTop: 10 },
  head: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 16 },
  title: { flex: 1, marginVertical: 8 },
  // What there is to earn stands at the end of the way to it.
  counts: { flexDirection: 'row', alignItems: 'center' },
  rows: { flex: 1 },
  row: { marginHorizontal: 16, marginBottom: 14 },
  points: { marginRight: 16 },
});
