import type { CourseLesson } from '@talkvane/services';

export type { CourseLesson };

export const LessonType = { LESSON: 'Lesson', UNIT_ASSESSMENT: 'Unit Assessment' } as const;
export type LessonType = CourseLesson['type'];

/** Splits a title such as "Ordering food | Part 2 | Grammar". The part and the kind may be missing. */
export const getCourseTitleParts = (title?: string) =>
  (title ?? '').split('|').map((part) => part.trim());

/** The line above a lesson's title, such as "LEVEL 2 > UNIT 4 > LESSON 3 > PART 2". */
export const getBreadcrumbTitle = (
  title: string | undefined,
  lesson: number | string,
  unit: number | string,
  level: number | string,
) => {
  const [name, part] = getCourseTitleParts(title);
  const prefix = `LEVEL ${level} > UNIT ${unit}`;
  if (part) return `${prefix} > LESSON ${lesson} > PART ${part.replace(/\D/g, '') || 0}`;
  // Removes the unit's number from the name of a quiz, because the breadcrumb already has it.
  return `${prefix} > ${name.toUpperCase().replace(`${unit}`, '').trim()}`;
};
