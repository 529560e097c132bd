import { canToggle, mergeIndustries, offeredIndustries, toggleIndustry } from './industry-tags';

const tag = (id: number, more = {}) => ({
  id,
  name: `${id}`,
  active: true,
  published: true,
  ...more,
});
const chosen = { selected: true };

test("the student's own fields keep their places, and those no longer listed come last", () => {
  const merged = mergeIndustries([tag(1), tag(2)], [tag(9, chosen), tag(2, chosen)]);
  expect(merged).toEqual([tag(1), tag(2, chosen), tag(9, chosen)]);
});

test('what is still to come stands behind what can be chosen, and old fields are gone', () => {
  const tags = [tag(1, { published: false }), tag(2), tag(3, { active: false }), tag(4)];
  expect(offeredIndustries(tags).map(({ id }) => id)).toEqual([2, 4, 1]);
});

test('with three chosen, only these can be changed', () => {
  const tags = [tag(1, chosen), tag(2, chosen), tag(3, chosen), tag(4)];
  expect(tags.map((one) => canToggle(tags, one))).toEqual([true, true, true, false]);
  expect(toggleIndustry(tags, 3)).toBe(tags);
  const fewer = toggleIndustry(tags, 0);
  expect(fewer[0].selected).toBe(false);
  expect(toggleIndustry(fewer, 3)[3].selected).toBe(true);
  expect(canToggle([], tag(5, { published: false }))).toBe(false);
});
