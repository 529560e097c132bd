import type { CourseLesson, UserLevel, UserUnit } from '@talkvane/services';

/** What a student chose in the index; the screen around it does the rest. */
export const UnitIndexEventType = {
  OPEN_LESSON: 'unit_index_open_lesson',
  NEXT_LESSON: 'unit_index_next_lesson',
} as const;

/** As listeners of the "general" channel get them. */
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
