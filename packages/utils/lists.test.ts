import { shuffle, uniqueList } from './lists';

test('duplicates are removed, and the first of them keeps its position', () => {
  const records = [
    { id: 1, name: 'a' },
    { id: 2, name: 'b' },
    { id: 1, name: 'c' },
  ];
  expect(uniqueList(['a', 'b', 'a'])).toEqual(['a', 'b']);
  expect(uniqueList([NaN, 0, NaN, -0])).toEqual([NaN, 0]);
  expect(uniqueList(records, 'id')).toEqual(records.slice(0, 2));
  expect(uniqueList(records, '')).toEqual(records);
  expect(uniqueList(undefined)).toBeUndefined();
});

test('shuffling returns the same items in a new list', () => {
  const list = ['I', 'am', 'Ana', 'and', 'you'];
  const mixed = shuffle(list);
  expect(mixed).not.toBe(list);
  expect([...mixed].sort()).toEqual([...list].sort());
  expect(list).toEqual(['I', 'am', 'Ana', 'and', 'you']);
  expect(shuffle(undefined)).toBeNull();

  const orders = new Set(Array.from({ length: 200 }, () => shuffle([1, 2, 3]).join('')));
  expect(orders.size).toBe(6);
});
