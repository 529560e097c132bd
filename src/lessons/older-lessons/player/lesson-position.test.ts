import { continueFrom, jumpTo, startAt } from './lesson-position';

test.each([
  [0, 0],
  [3, 3],
  [9, 9],
  [10, 0],
  [-1, 0],
  [2.7, 2],
  [NaN, 0],
])('bookmark %p opens the slide at index %i of a lesson with ten slides', (bookmark, index) => {
  expect(startAt(bookmark, 10)).toMatchObject({ currentSlide: index, bookmarkedSlide: index });
});

test('going back keeps the furthest slide, and a late press on an earlier slide is ignored', () => {
  const fifth = startAt(4, 10);
  const second = jumpTo(fifth, 2);
  expect(second).toMatchObject({ currentSlide: 1, bookmarkedSlide: 4 });
  expect(jumpTo(second, 2)).toBe(second);

  const third = continueFrom(second.visit)(second);
  expect(third).toMatchObject({ currentSlide: 2, bookmarkedSlide: 4 });
  expect(continueFrom(second.visit)(third)).toBe(third);
});
