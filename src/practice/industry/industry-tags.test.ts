import { canToggle, mergeIndustries, offeredIndustries, toggleIndustry } from './industry-tags';

const tag = (id: number, more = {}) => ({
  id,
  name: `${id}`,
  active: true,
  published: true,
  ...more,
});
const chosen = { selected: true };

test("the student's industries keep their positions, and those no longer offered come last", () => {
  const merged = mergeIndustries([tag(1), tag(2)], [tag(9, chosen), tag(2, chosen)]);
  expect(merged).toEqual([tag(1), tag(2, chosen), tag(9, chosen)]);
});

test('industries that are coming soon are last, and inactive ones are left out', () => {
  const tags = [tag(1, { published: false }), tag(2), tag(3, { active: false }), tag(4)];
  expect(offeredIndustries(tags).map(({ id }) => id)).toEqual([2, 4, 1]);
});

test('with three industries selected, only those can be changed', () => {
  const tags = [tag(1, chosen), tag(2, chosen), tag(3, chosen), tag(4)];
  expect(tags.map((one) => canToggle(tags, one))).toEqual([true, true, true, false]);
  expect(toggleIndustry(tags, 3)).toBe(tags);
  const fewer = toggleIndustry(tags, 0);
  expect(fewer[0].selected).toBe(false);
  expect(toggleIndustry(fewer, 3)[3].selected).toBe(true);
  expect(canToggle([], tag(5, { published: false }))).toBe(false);
});
