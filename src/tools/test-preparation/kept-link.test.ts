import { keepLink, readLink } from './kept-link';

test('a link is kept whole for a week, for its own student', async () => {
  const link = 'https://tests.example/in;session=1;a=b';
  const now = new Date(2026, 5, 28, 9).getTime();
  const end = new Date(2026, 6, 5, 9).getTime();
  keepLink('ana', link, now);
  expect(await readLink('ana', end - 1)).toBe(link);
  expect(await readLink('ana', end)).toBeUndefined();
  expect(await readLink('an', now)).toBeUndefined();
});
