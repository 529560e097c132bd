import { goOnFrom, jumpTo, startAt } from './place';

test.each([
  [0, 0],
  [3, 3],
  [9, 9],
  [10, 0],
  [-1, 0],
  [2.7, 2],
  [NaN, 0],
])('a bookmark of %p opens slide %i of a lesson of ten', (bookmark, index) => {
  expect(startAt(bookmark, 10)).toMatchObject({ currentSlide: index, bookmarkedSlide: index });
});

test('going back keeps the furthest slide, and a late press of an earlier visit moves nothing', () => {
  const fifth = startAt(4, 10);
  const second = jumpTo(fifth, 2);
  expect(second).toMatchObject({ currentSlide: 1, bookmarkedSlide: 4 });
  expect(jumpTo(second, 2)).toBe(second);

  const third = goOnFrom(second.visit)(second);
  expect(third).toMatchObject({ currentSlide: 2, bookmarkedSlide: 4 });
  expect(goOnFrom(second.visit)(third)).toBe(third);
});
