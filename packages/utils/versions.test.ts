import { isAtLeastVersion } from '.';

test.each([
  ['3.40.0', '3.38.0', true],
  ['3.40.0', '3.40.0', true],
  ['3.40.0', '3.100.0', false],
  ['3.40.0', '4.0.0', false],
  ['4.0.0', '3.40.0', true],
  ['3.40.0', 3.4, true],
  ['3.40.0', 4, false],
  ['3.40.0', '', false],
  ['3.40.0', undefined, false],
  [undefined, '3.40.0', false],
])('version %s is at least %s: %s', (version, minimum, reached) => {
  expect(isAtLeastVersion(version, minimum)).toBe(reached);
});
