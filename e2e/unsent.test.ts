import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { button, startSchool, test, until } from './harness';

const { school, openAs } = startSchool();
const webapp = '/lp2-kravel-webapp';

/** The app in a new tab, after the last one was closed; `meanwhile` nobody is there. */
const startAnew = async (page: Page, meanwhile = async () => {}) => {
  const next = await page.context().newPage();
  await page.close();
  await meanwhile();
  await next.goto('http://localhost:4700/');
  return next;
};
/** A line on which the browser's question whether it may send at all takes its time. */
const slowDown = (ms: number) => {
  const { fetch } = school;
  const slow = async (request: Request) => {
    if (request.method === 'OPTIONS') await new Promise((done) => setTimeout(done, ms));
    return fetch(request);
  };
  Object.assign(school, { fetch: slow });
  return () => Object.assign(school, { fetch });
};

test('a lesson counts on the day on which its tab is closed at the last slide', async () => {
  school.world.prod.contents.set(2023, '12/1');
  school.world.prod.bookmarks.set('1001/2023', 3);
  const page = await openAs('maria');
  await button(page, /Part 3/).click();
  await button(page, 'More lessons').waitFor();
  const restore = slowDown(600);
  await page.close();
  const reports = () => school.arrivals.filter(({ path }) => path.includes('/finalize/'));
  await until(() => reports().length > 0);
  restore();
  assert.equal(school.world.prod.students[0].lessons.get(2023), 'COMPLETE');
});

test('slides that were done offline are behind the student after a restart, and then at the school', async () => {
  const page = await openAs('linh');
  await button(page, /Part 4/).click();
  const at = (slide: number, on = page) => on.getByText(`${slide} / 12`, { exact: true }).waitFor();
  await at(1);
  await page.context().setOffline(true);
  for (const slide of [2, 3, 4]) {
    await button(page, 'Continue').click();
    await at(slide);
  }
  const next = await startAnew(page, async () => {
    await page.context().setOffline(false);
    school.plan({ service: 'webapp', path: `${webapp}/course/bookmark*`, status: 503, times: 99 });
  });
  await button(next, /Part 4/).click();
  await at(4, next);
  school.planned.length = 0;
  await until(() => school.world.prod.bookmarks.get('1004/2054') === 3);
});

test('fields of work are kept although the tab is closed on their page', async () => {
  const page = await openAs('maria');
  await button(page, 'Add a field').click();
  await page.getByRole('checkbox', { name: 'Tourism' }).click();
  school.plan({ service: 'courses', path: '/v1/person-tags', method: 'POST', status: 503 });
  const next = await startAnew(page);
  await button(next, 'Remove Tourism').waitFor();
  await until(() => school.world.prod.industries.get(1001)?.join() === 'Tourism');
});
