import { isLastPage, putPage } from './pages';

test.each([
  [20, false],
  [7, true],
  [0, true],
])('a page of %i records is the last: %s', (count, isLast) => {
  expect(isLastPage(count)).toBe(isLast);
});

test('a page takes its own place, and later ones stay while there can be more', () => {
  const loaded = ['one', 'two', 'three'].map((name) => [name]);
  expect(putPage(loaded, 1, ['new'], false)).toEqual([['new'], ['two'], ['three']]);
  expect(putPage(loaded, 2, ['new'], true)).toEqual([['one'], ['new']]);
  expect(putPage([], 1, [], true).flat()).toEqual([]);
});
