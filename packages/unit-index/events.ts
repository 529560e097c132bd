import type { CourseLesson, UserLevel, UserUnit } from '@talkvane/services';

/** Events of the unit index. The screen around the unit index handles them. */
export const UnitIndexEventType = {
  OPEN_LESSON: 'unit_index_open_lesson',
  NEXT_LESSON: 'unit_index_next_lesson',
} as const;

/** An event of the unit index, as listeners receive it from the app's event bus. */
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
