import { isLastPage, putPage } from './pages';

const records = (from: number, count: number) => Array.from({ length: count }, (_, i) => from + i);

test.each([
  [20, false],
  [7, true],
  [0, true],
])('a page of %i records is the last: %s', (count, isLast) => {
  expect(isLastPage(records(0, count))).toBe(isLast);
});

test('a page takes its own place, and later ones stay while there can be more', () => {
  const loaded = records(0, 60);
  expect(putPage(loaded, 1, records(100, 20))).toEqual([...records(100, 20), ...records(20, 40)]);
  expect(putPage(loaded, 2, records(100, 3))).toEqual([...records(0, 20), ...records(100, 3)]);
  expect(putPage(records(0, 20), 2, [])).toEqual(records(0, 20));
});
