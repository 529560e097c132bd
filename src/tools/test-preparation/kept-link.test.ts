import { setCookies, validateCookie } from './kept-link';

test('a link is kept whole for a week, for its own student', async () => {
  const link = 'https://tests.example/in;session=1;a=b';
  const now = new Date(2026, 5, 28, 9).getTime();
  const end = new Date(2026, 6, 5, 9).getTime();
  setCookies('ana', link, now);
  expect(await validateCookie('ana', end - 1)).toBe(link);
  expect(await validateCookie('ana', end)).toBeUndefined();
  // The date was ahead, and has been set right.
  expect(await validateCookie('ana', now - 1)).toBeUndefined();
  expect(await validateCookie('an', now)).toBeUndefined();
});
