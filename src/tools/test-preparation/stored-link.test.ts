import { setCookies, validateCookie } from './stored-link';

test('a link is reused unchanged for a week, but only for the same student', async () => {
  const link = 'https://tests.example/in;session=1;a=b';
  const now = new Date(2026, 5, 28, 9).getTime();
  const end = new Date(2026, 6, 5, 9).getTime();
  setCookies('ana', link, now);
  expect(await validateCookie('ana', end - 1)).toBe(link);
  expect(await validateCookie('ana', end)).toBeUndefined();
  // Simulates a device whose clock was ahead when the link was stored, and has been corrected since.
  expect(await validateCookie('ana', now - 1)).toBeUndefined();
  expect(await validateCookie('an', now)).toBeUndefined();
});
