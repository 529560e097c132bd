import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { button, startSchool, test, until } from './harness';

const { school, openAs } = startSchool();
const webapp = '/lp2-kravel-webapp';

/** Closes the tab and opens the app in a new one. `meanwhile` runs in between. */
const reopenApp = async (page: Page, meanwhile = async () => {}) => {
  const next = await page.context().newPage();
  await page.close();
  await meanwhile();
  await next.goto('http://localhost:4700/');
  return next;
};
const delayPreflights = (ms: number) => {
  const { fetch } = school;
  const slow = async (request: Request) => {
    if (request.method === 'OPTIONS') await new Promise((done) => setTimeout(done, ms));
    return fetch(request);
  };
  Object.assign(school, { fetch: slow });
  return () => Object.assign(school, { fetch });
};

test('a lesson is reported as soon as its tab is closed at the last slide', async () => {
  school.db.prod.lessonOverrides.set(2023, '12/1');
  school.db.prod.bookmarks.set('1001/2023', 3);
  const page = await openAs('maria');
  await button(page, /Part 3/).click();
  await button(page, 'More lessons').waitFor();
  const restore = delayPreflights(600);
  await page.close();
  const reports = () => school.requests.filter(({ path }) => path.includes('/finalize/'));
  await until(() => reports().length > 0);
  restore();
  assert.equal(school.db.prod.students[0].lessons.get(2023), 'COMPLETE');
});

test('after a restart, slides that were done offline are still done, and are then reported', async () => {
  const page = await openAs('linh');
  await button(page, /Part 4/).click();
  const at = (slide: number, on = page) => on.getByText(`${slide} / 12`, { exact: true }).waitFor();
  await at(1);
  await page.context().setOffline(true);
  for (const slide of [2, 3, 4]) {
    await button(page, 'Continue').click();
    await at(slide);
  }
  const next = await reopenApp(page, async () => {
    await page.context().setOffline(false);
    school.plan({ service: 'webapp', path: `${webapp}/course/bookmark*`, status: 503, times: 99 });
  });
  await button(next, /Part 4/).click();
  await at(4, next);
  school.planned.length = 0;
  await until(() => school.db.prod.bookmarks.get('1004/2054') === 3);
});

test('chosen fields of work are saved even if the tab is closed on their page', async () => {
  const page = await openAs('maria');
  await button(page, 'Add a field').click();
  await page.getByRole('checkbox', { name: 'Tourism' }).click();
  school.plan({ service: 'courses', path: '/v1/person-tags', method: 'POST', status: 503 });
  const next = await reopenApp(page);
  await button(next, 'Remove Tourism').waitFor();
  await until(() => school.db.prod.industries.get(1001)?.join() === 'Tourism');
});
