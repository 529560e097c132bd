import { speechTokens } from '../../../../school/tokens';
import { isTokenValid } from './token';

const now = 1_800_000_000_000;
const token = (userID: string, seconds: number) =>
  speechTokens.make({ userID, exp: now / 1000 + seconds });

test.each([
  ['that expires in a second', token('ana', 1), true],
  ['that expires now', token('ana', 0), false],
  ['of another student', token('eva', 99), false],
  ['that is malformed', 'x.y.z', false],
  ['that is missing', null, false],
])('whether a token %s is valid: %s', (_, value, isValid) => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(isTokenValid(value, 'ana', now)).toBe(isValid);
});
