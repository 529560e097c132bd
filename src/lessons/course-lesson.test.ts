import { getBreadcrumbTitle } from './course-lesson';

test.each([
  ['Ordering food | Part 2 | Grammar', 3, 4, 2, 'LEVEL 2 > UNIT 4 > LESSON 3 > PART 2'],
  ['Ordering food | Extra', 1, 4, 2, 'LEVEL 2 > UNIT 4 > LESSON 1 > PART 0'],
  ['Review Quiz 4', 5, 4, 2, 'LEVEL 2 > UNIT 4 > REVIEW QUIZ'],
  ['Review 11', 5, 1, 2, 'LEVEL 2 > UNIT 1 > REVIEW 1'],
  [undefined, 0, '1', '0', 'LEVEL 0 > UNIT 1 > '],
])('breadcrumb of %s', (title, lesson, unit, level, breadcrumb) => {
  expect(getBreadcrumbTitle(title, lesson, unit, level)).toBe(breadcrumb);
});
