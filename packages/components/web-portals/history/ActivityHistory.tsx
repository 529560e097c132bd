import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import type { CourseType } from '@talkvane/shared-types';
import { usePaperTheme, useStyledTheme } from '@talkvane/themes';
import { getTimeFromDate, type DateArray } from '@talkvane/utils';
import { InterText } from '../../pieces/InterText';
import { LessonIcon, LiveIcon, PracticeIcon, PrivateIcon } from '../../icons/svg-icons';

const icons: Partial<Record<CourseType, typeof LessonIcon>> = {
  PRIVATE_CLASS: PrivateIcon,
  LIVE_CLASS: LiveIcon,
  PRACTICE: PracticeIcon,
  NEWS: PracticeIcon,
  IDIOMS: PracticeIcon,
};

export const CourseTypeIcon = ({ type }: { type: CourseType }) => {
  const { colors } = usePaperTheme();
  const TypeIcon = icons[type] ?? LessonIcon;
  return <TypeIcon fill={colors.primary} />;
};

export type ActivityRecord = {
  courseType: CourseType;
  courseTitle: string;
  dateStarted: DateArray;
  dateCompleted: DateArray;
};

export const ActivityHistoryItem = ({
  courseType,
  courseTitle,
  dateStarted,
  dateCompleted,
}: ActivityRecord) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  return (
    <View style={[styles.item, { borderColor: color.border }]}>
      <View aria-hidden style={styles.icon}>
        <CourseTypeIcon type={courseType} />
      </View>
      <View style={styles.texts}>
        <InterText fontType="medium" fontSize={20} color={color.black}>
          {t(`hr2.course.${courseType}`)}
        </InterText>
        <InterText fontType="medium" fontSize={16} color={color.dark2}>
          {`${getTimeFromDate(dateCompleted)} - ${getTimeFromDate(dateStarted)}`}
        </InterText>
        <InterText fontType="medium" fontSize={16} color={color.dark2}>
          {courseTitle}
        </InterText>
      </View>
    </View>
  );
};

/** The list of a student's activities on one day. */
export const ActivityHistory = ({ data = [] }: { data?: readonly ActivityRecord[] }) => {
  const { t } = useTranslation();
  if (!data.length) {
    return (
      <View style={[styles.box, styles.empty]}>
        <InterText>{t('hr2.common.chart.noData')}</InterText>
      </View>
    );
  }
  return (
    <ScrollView style={styles.box}>
      {data.map((activity) => {
        const { courseType, courseTitle, dateStarted, dateCompleted } = activity;
        return (
          <ActivityHistoryItem
            key={[courseType, courseTitle, dateStarted, dateCompleted].join('-')}
            {...activity}
          />
        );
      })}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  box: { width: '100%', height: '100%', maxHeight: 390, marginTop: 12 },
  empty: { alignItems: 'center', justifyContent: 'center' },
  item: { flexDirection: 'row', alignItems: 'flex-start', borderTopWidth: 1, paddingTop: 10 },
  icon: { marginHorizontal: 30 },
  texts: { flex: 1, paddingBottom: 10 },
});
