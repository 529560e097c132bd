import { StyleSheet, View } from 'react-native';
import type { CourseType } from '@talkvane/shared-types';
import { useStyledTheme } from '@talkvane/themes';
import { Calendar, type CalendarProps } from './Calendar';
import { CalendarLegend, type CalendarLegendProps } from './CalendarLegend';
import { CourseSelector, type CourseItem } from './CourseSelector';
import { DayActivity, type DayActivityProps } from './DayActivity';
import { LevelProgressBar, type LevelProgressBarProps } from './LevelProgressBar';
import { ProgressCircles, type ProgressCirclesProps } from './ProgressCircles';

export type LevelProgressProps = {
  progressProps: Omit<ProgressCirclesProps, 'labels'> & {
    /** The number of the student's level, from "1" to "8". */
    levelNumber?: string;
    levelProgressPercent?: number;
  };
  levelNameByUuid: LevelProgressBarProps['levelNameByUuid'];
  calendarProps: Omit<
    CalendarProps,
    'selectedColor' | 'headerRight' | 'children' | 'containerStyle'
  > & {
    courseType: CourseType | null;
    onCourseTypeChange: (courseType: CourseType | null) => void;
  };
  courseSelectorData: readonly CourseItem[];
  /** If `date` is set, the activities of that day replace the calendar. */
  dayActivityProps?: DayActivityProps;
  labels: { ProgressCircles: ProgressCirclesProps['labels']; CalendarLegend: CalendarLegendProps };
};

/** A student's progress, for the managers of a company's students. */
export const LevelProgress = ({
  progressProps: { levelNumber, levelProgressPercent, ...circles },
  levelNameByUuid,
  calendarProps: { courseType, onCourseTypeChange, ...calendar },
  courseSelectorData,
  dayActivityProps,
  labels,
}: LevelProgressProps) => {
  const { color } = useStyledTheme();
  return (
    <View style={styles.page}>
      <View style={styles.progress}>
        <View style={styles.levels}>
          <LevelProgressBar
            activeLevelNumber={levelNumber}
            activeLevelProgressPercent={levelProgressPercent}
            levelNameByUuid={levelNameByUuid}
          />
        </View>
        <ProgressCircles {...circles} labels={labels.ProgressCircles} />
      </View>
      <View style={styles.days}>
        {dayActivityProps?.date?.length ? (
          <DayActivity {...dayActivityProps} />
        ) : (
          <Calendar
            {...calendar}
            containerStyle={styles.calendar}
            selectedColor={color.olive}
            headerRight={
              <CourseSelector
                value={courseType}
                onChange={onCourseTypeChange}
                data={courseSelectorData}
              />
            }
          >
            <CalendarLegend {...labels.CalendarLegend} />
          </Calendar>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flexDirection: 'row' },
  progress: { flex: 1, marginRight: 65 },
  levels: { marginTop: 30, marginBottom: 90 },
  days: { width: 340 },
  calendar: { height: 440 },
});
