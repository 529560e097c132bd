import type { UserProgress } from '../../session';
import { LessonType, type CourseLesson } from '../../lessons/course-lesson';
import { CourseStatusType } from '../../lessons/course-status';

/** The width of a card, including `CARD_MARGIN` on each side. */
export const CARD_WIDTH = 260;
export const CARD_MARGIN = 10;
const FIRST_SNAP_OFFSET = 221;

const isDone = ({ status }: CourseLesson) => status === CourseStatusType.COMPLETE;

/**
 * The scroll positions at which the carousel stops. Each shows a part of the previous card at the left edge.
 */
export const snapOffsets = (count: number) =>
  Array.from({ length: count }, (_, index) => index * CARD_WIDTH + FIRST_SNAP_OFFSET);

/** Returns the index of the next lesson to do, or -1. */
export const currentLessonIndex = (lessons: CourseLesson[]) =>
  lessons.findIndex(
    ({ status }) =>
      status === CourseStatusType.IN_PROGRESS || status === CourseStatusType.NOT_STARTED,
  );

/** Counts the lessons and the completed ones among them. Quizzes don't count. */
export const countLessons = (lessons: CourseLesson[] = []) => {
  const lessonsOnly = lessons.filter(({ type }) => type === LessonType.LESSON);
  return { taken: lessonsOnly.filter(isDone).length, required: lessonsOnly.length };
};

/** Returns the number of the student's current unit. Stays at the last unit once all are completed. */
export const currentUnit = ({ unitTaken = 0, unitRequired }: UserProgress) =>
  Math.min(unitTaken + 1, unitRequired ?? Infinity);

/**
 * Whether the student has completed the level. While the progress is loading, `unitTaken` and `unitRequired`
 * are both `undefined`, which must not count as equal.
 */
export const isLevelDone = (progress?: UserProgress, lessons?: CourseLesson[]) =>
  progress?.unitTaken !== undefined &&
  progress.unitTaken === progress.unitRequired &&
  !!lessons?.every(isDone);
