import { mapUserAndLevels } from './user-levels';

const units = (...numbers: number[]) =>
  numbers.map((number) => ({ id: number, name: `Unit ${number}`, description: '' }));
const level = (number: number, ...unitNumbers: number[]) => ({
  id: `L${number}`,
  name: `Level ${number}`,
  units: units(...unitNumbers),
});
const record = (number: number, levelCompleted: boolean, numUnitTaken: number) => ({
  level: { id: `L${number}`, levelNum: `${number}`, numUnitRequired: 3 },
  levelCompleted,
  numUnitTaken,
});
const levels = [level(1, 1), level(2, 10, 2, 1), level(3, 1)];
const at = (levelId: string, unitTaken: number) => ({ levelId, unitTaken, levelNumber: 2 });

test('units stand in the order of their numbers', () => {
  const [, second] = mapUserAndLevels(at('L2', 1), levels, []);
  expect(second.units.map(({ index, unitNumber, state }) => [index, unitNumber, state])).toEqual([
    [0, '1', 'done'],
    [1, '2', 'current'],
    [2, '10', 'blocked'],
  ]);
});

test('a unit that came without its name keeps its place', () => {
  const [first, , third] = units(1, 2, 3);
  const nameless = { id: 2, description: 'Food' } as (typeof levels)[0]['units'][0];
  const [{ units: shown }] = mapUserAndLevels(
    at('L1', 1),
    [{ ...levels[0], units: [first, nameless, third] }],
    [],
  );
  expect(shown.map(({ id, state }) => [id, state])).toEqual([
    [1, 'done'],
    [2, 'current'],
    [3, 'blocked'],
  ]);
});

test.each([
  ['passed before', at('L2', 0), [record(1, true, 3)], ['done', 'current', 'blocked']],
  ['skipped', at('L2', 0), [], ['available', 'current', 'blocked']],
  ['ahead on record', at('L2', 0), [record(3, true, 3)], ['available', 'current', 'blocked']],
  ['nowhere in the course', at('L9', 0), [record(1, true, 3)], ['blocked', 'blocked', 'blocked']],
])('the states of the levels: %s', (_, progress, records, states) => {
  expect(mapUserAndLevels(progress, levels, records).map(({ state }) => state)).toEqual(states);
});

test('a level has progress once it is reached or a unit of it was taken', () => {
  const records = [record(1, false, 0), record(2, false, 0), record(2, true, 3)];
  const mapped = mapUserAndLevels(at('L2', 3), levels, records);
  expect(mapped.map(({ hasProgress }) => hasProgress)).toEqual([false, true, false]);
  // The first record of a level counts.
  expect(mapped[1]).toMatchObject({ numUnitTaken: 0, numUnitRequired: 3 });
  expect(mapped[1].units.every(({ state }) => state === 'done')).toBe(true);
});
