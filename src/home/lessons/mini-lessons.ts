import type { UserProgress } from '../../session';
import { LessonType, type CourseLesson } from '../../lessons/course-lesson';
import { CourseStatusType } from '../../lessons/course-status';

/** `SLOT` is the width of a card including its margins, and `INSET` is the margin on each side. */
export const SLOT = 260;
export const INSET = 10;
const FIRST_SNAP_OFFSET = 221;

const isDone = ({ status }: CourseLesson) => status === CourseStatusType.COMPLETE;

/** Scroll positions to snap to. Each leaves the end of the previous card visible at the left edge. */
export const snapOffsets = (count: number) =>
  Array.from({ length: count }, (_, index) => index * SLOT + FIRST_SNAP_OFFSET);

/** Index of the next lesson to do, or -1. */
export const currentLessonIndex = (lessons: CourseLesson[]) =>
  lessons.findIndex(
    ({ status }) =>
      status === CourseStatusType.IN_PROGRESS || status === CourseStatusType.NOT_STARTED,
  );

/** Counts the lessons and the completed ones among them. Quizzes don't count. */
export const countLessons = (lessons: CourseLesson[] = []) => {
  const real = lessons.filter(({ type }) => type === LessonType.LESSON);
  return { taken: real.filter(isDone).length, required: real.length };
};

/** Number of the student's current unit. Stays at the last unit once all are completed. */
export const currentUnit = ({ unitTaken = 0, unitRequired }: UserProgress) =>
  Math.min(unitTaken + 1, unitRequired ?? Infinity);

/** False while the progress is unknown, because equal `undefined` values would look completed. */
export const isLevelDone = (progress?: UserProgress, lessons?: CourseLesson[]) =>
  progress?.unitTaken !== undefined &&
  progress.unitTaken === progress.unitRequired &&
  !!lessons?.every(isDone);
