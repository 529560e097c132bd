import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LevelProgress, VTText } from '@talkvane/components';
import type { CourseType } from '@talkvane/shared-types';
import { addMonths, type DateArray } from '@talkvane/utils';

export const group = 'Portals';
export const title = 'Progress of a student';

const selectedDates = [
  [2024, 12, 3],
  [2024, 12, 31],
  [2025, 1, 1],
];
const activities = [
  {
    courseType: 'LESSON' as const,
    courseTitle: 'At the airport',
    dateStarted: [2024, 12, 31, 9, 5],
    dateCompleted: [2024, 12, 31, 10, 40],
  },
  {
    courseType: 'LIVE_CLASS' as const,
    courseTitle: 'Make plans',
    dateStarted: [2024, 12, 31, 18, 0],
    dateCompleted: [2024, 12, 31, 18, 45],
  },
];
const courses = [
  { key: 'ALL_TYPES' as const, value: 'ALL_TYPES' as const, label: 'All activities' },
  { key: 'LESSON' as const, value: 'LESSON' as const, label: 'Lessons' },
  { key: 'LIVE_CLASS' as const, value: 'LIVE_CLASS' as const, label: 'Live classes' },
];
const levelNameByUuid = Object.fromEntries(
  Array.from({ length: 8 }, (_, index) => [`level.${index + 1}.uuid`, `Level ${index + 1}`]),
);

export const Page = () => {
  const [month, setMonth] = useState(new Date(2024, 11, 15));
  const [courseType, setCourseType] = useState<CourseType | null>(null);
  const [day, setDay] = useState<DateArray>();
  return (
    <ScrollView horizontal contentContainerStyle={styles.page}>
      <LevelProgress
        progressProps={{
          levelNumber: '3',
          levelProgressPercent: 50,
          liveClassProgressPercent: 40,
          liveClassTaken: 4,
          liveClassRequired: 10,
          unitProgressPercent: 75,
          unitTaken: 6,
          unitRequired: 8,
          practiceProgressPercent: 150,
          practiceTaken: 30,
        }}
        levelNameByUuid={levelNameByUuid}
        calendarProps={{
          currentMonth: month,
          selectedDates,
          today: new Date(2024, 11, 18),
          onPrevMonth: () => setMonth(addMonths(month, -1)),
          onNextMonth: () => setMonth(addMonths(month, 1)),
          onDayPress: ({ year, month: number, day: date }) => setDay([year, number, date]),
          courseType,
          onCourseTypeChange: setCourseType,
        }}
        courseSelectorData={courses}
        dayActivityProps={{
          date: day,
          data: activities.filter((activity) => !courseType || activity.courseType === courseType),
          clearDateSelecetd: () => setDay(undefined),
        }}
        labels={{
          ProgressCircles: {
            of: 'of',
            liveClasses: 'Live classes',
            units: 'Units',
            practices: 'Practices',
            practicesMaxValue: 'any',
          },
          CalendarLegend: { activityRegisteredLabel: 'Activity', todayLabel: 'Today' },
        }}
      />
      <VTText>{`Filter: ${courseType}`}</VTText>
    </ScrollView>
  );
};

const styles = StyleSheet.create({ page: { flexDirection: 'column' } });
