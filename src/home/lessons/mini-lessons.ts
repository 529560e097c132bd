import type { UserProgress } from '../../session';
import { LessonType, type CourseLesson } from '../../lessons/course-lesson';
import { CourseStatusType } from '../../lessons/course-status';

/** A card's place in the list, and the gap on both of its sides. */
export const SLOT = 260;
export const INSET = 10;
const FIRST_REST = 221;

const isDone = ({ status }: CourseLesson) => status === CourseStatusType.COMPLETE;

/** Where the list may come to rest: a card at the left with the end of the one before it. */
export const snapOffsets = (count: number) =>
  Array.from({ length: count }, (_, index) => index * SLOT + FIRST_REST);

/** The place of the lesson to do next, or -1. */
export const currentLessonIndex = (lessons: CourseLesson[]) =>
  lessons.findIndex(
    ({ status }) =>
      status === CourseStatusType.IN_PROGRESS || status === CourseStatusType.NOT_STARTED,
  );

/** How many lessons there are, and are done; quizzes don't count. */
export const countLessons = (lessons: CourseLesson[] = []) => {
  const real = lessons.filter(({ type }) => type === LessonType.LESSON);
  return { taken: real.filter(isDone).length, required: real.length };
};

/** The unit that the student is in; after the last one it is still the last. */
export const currentUnit = ({ unitTaken = 0, unitRequired }: UserProgress) =>
  Math.min(unitTaken + 1, unitRequired ?? Infinity);

/** Only a progress that is known can say that nothing is left. */
export const isLevelDone = (progress?: UserProgress, lessons?: CourseLesson[]) =>
  progress?.unitTaken !== undefined &&
  progress.unitTaken === progress.unitRequired &&
  !!lessons?.every(isDone);
