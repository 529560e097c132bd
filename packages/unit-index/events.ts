import type { CourseLesson, UserLevel, UserUnit } from '@talkvane/services';

/** Events for the student's choices in the unit index. The screen around it handles them. */
export const UnitIndexEventType = {
  OPEN_LESSON: 'unit_index_open_lesson',
  NEXT_LESSON: 'unit_index_next_lesson',
} as const;

/** The events in the form in which listeners of the "general" channel receive them. */
export type UnitIndexEvent =
  | { eventType: typeof UnitIndexEventType.NEXT_LESSON }
  | {
      eventType: typeof UnitIndexEventType.OPEN_LESSON;
      data: {
        level: UserLevel;
        unit: UserUnit;
        lesson: CourseLesson;
        unitLessons?: CourseLesson[];
      };
    };
