import type { CourseLesson } from './course-lesson';
import { breadcrumbOf, nextLessonButtonType } from './next-step';

const lesson = (id: number) => ({ id, title: 'Ordering food | Part 2' }) as CourseLesson;
const three = [1, 2, 3].map(lesson);
const level = (unitTaken: number, unitRequired: number) => ({
  unitTaken,
  unitRequired,
  levelNumber: 2,
});

test.each([
  ['from the unit index', 1, three, level(1, 10), true, 'unit_index'],
  ['the first of several', 1, three, level(1, 10), false, 'next_lesson'],
  ['one that is not in the list', 9, three, level(1, 10), false, 'next_lesson'],
  ['the last of a unit', 3, three, level(1, 10), false, 'next_unit'],
  ['the last of the last unit', 3, three, level(9, 10), false, undefined],
  ['the only one', 1, [lesson(1)], level(1, 10), false, 'next_unit'],
  ['the last while the level is unknown', 3, three, undefined, false, undefined],
  ['one before the list has loaded', 1, undefined, level(1, 10), false, 'next_unit'],
])('the next step after a lesson: %s', (_, id, lessons, userProgress, fromIndex, button) => {
  const course = { lesson: lesson(id), lessons, userProgress };
  expect(nextLessonButtonType(course, fromIndex)).toBe(button);
});

test('without a known position, the breadcrumb shows lesson 0 of unit 1', () => {
  expect(breadcrumbOf({ lesson: lesson(9), lessons: three })).toBe(
    'LEVEL 0 > UNIT 1 > LESSON 0 > PART 2',
  );
  expect(breadcrumbOf({ lesson: lesson(3), lessons: three, userProgress: level(1, 10) })).toBe(
    'LEVEL 2 > UNIT 2 > LESSON 3 > PART 2',
  );
});
