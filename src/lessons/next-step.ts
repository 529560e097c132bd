import { NextLessonButtonType } from '@talkvane/lesson-player';
import type { UserProgress } from '../session';
import { getBreadcrumbTitle, type CourseLesson } from './course-lesson';

type Course = {
  lesson: CourseLesson;
  /** The student's lessons; `undefined` until they have loaded. */
  lessons?: CourseLesson[];
  userProgress?: UserProgress;
};

const indexOf = ({ lesson, lessons = [] }: Course) =>
  lessons.findIndex(({ id }) => id === lesson.id);

/** The type of the button that the end of a lesson shows next to "More lessons". */
export const nextLessonButtonType = (course: Course, showUnitIndexButton: boolean) => {
  const { lessons = [], userProgress } = course;
  if (showUnitIndexButton) return NextLessonButtonType.UNIT_INDEX;
  if (indexOf(course) < lessons.length - 1) return NextLessonButtonType.NEXT_LESSON;
  const { unitTaken = 0, unitRequired = 0 } = userProgress ?? {};
  return unitTaken + 1 >= unitRequired ? undefined : NextLessonButtonType.NEXT_UNIT;
};

export const breadcrumbOf = (course: Course) => {
  const { unitTaken = 0, levelNumber = 0 } = course.userProgress ?? {};
  return getBreadcrumbTitle(course.lesson.title, indexOf(course) + 1, unitTaken + 1, levelNumber);
};
