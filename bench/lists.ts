import type { Browser, Locator, Page } from '@playwright/test';
import { PHONE } from '../e2e/browser';
import type { School } from '../school/school';
import { compare, enterAsMaria, newPage, perLoad, watchWork, type Pair } from './page';

/** Presses a button, and returns the page's CPU time until another button or a row of a list appears. */
const measureWork = async (
  page: Page,
  busyMs: () => Promise<number>,
  pressed: Locator,
  awaited: string,
) => {
  const before = await busyMs();
  await pressed.click();
  await page
    .locator('[role=listitem], [role=button]')
    .filter({ hasText: awaited, visible: true })
    .first()
    .waitFor();
  return (await busyMs()) - before;
};

const boardOf = (size: number) => ({
  leagueId: 3,
  leagueName: 'Drivers',
  promotionZoneIndex: 10,
  demotionZoneIndex: size - 5,
  members: Array.from({ length: size }, (_, index) => ({
    id: index,
    name: index === 6 ? 'Maria Lopez' : `Student ${index}`,
    image: '',
    totalPoints: 10 * (size - index),
    ...(index === 6 && { contactId: 'contact-1001' }),
  })),
});

const levelsOf = (size: number) =>
  Array.from({ length: size }, (_, level) => ({
    id: `level.${level + 1}.uuid`,
    name: `Level ${level + 1}`,
    units: Array.from({ length: 10 }, (_unit, unit) => ({
      id: (level + 1) * 100 + unit + 1,
      name: `Unit ${unit + 1}`,
      description: `Topic ${unit + 1}`,
    })),
  }));

const lessonsOf = (size: number) =>
  Array.from({ length: size }, (_, index) => ({
    id: index,
    title: `Lesson ${index} | Part 1`,
    type: 'Lesson',
    status: index ? 'NOT_STARTED' : 'ACTIVE',
  }));

type Size = { members: number; levels: number; lessons: number };

/** Opens the leaderboard, the unit index and a unit with lists of this size. Returns their CPU times. */
const openLists = async (browser: Browser, school: School, size: Size) => {
  const answer = (service: string, path: string, body: unknown) =>
    school.plan({ service, path, method: 'GET', status: 200, body });
  school.planned.length = 0;
  answer('gamification', '/v1/leader-boards', boardOf(size.members));
  answer('courses', '/v1/levels/metadata', levelsOf(size.levels));

  const page = await newPage(browser, PHONE);
  const busyMs = await watchWork(page);
  await enterAsMaria(page);
  const allUnits = page.getByText('See all units');
  await allUnits.waitFor();
  await page.waitForTimeout(2000);

  const index = await measureWork(page, busyMs, allUnits, 'Level 2');
  await page.getByRole('button', { name: /^Level 2 / }).click();
  answer('courses', '/v1/lessons', lessonsOf(size.lessons));
  const unit = await measureWork(
    page,
    busyMs,
    page.getByRole('button', { name: /Topic 2/ }),
    'Lesson 1',
  );
  await page.getByRole('button', { name: 'Go back' }).last().click();
  await page.getByRole('button', { name: 'Go back' }).last().click();
  const board = await measureWork(page, busyMs, page.getByRole('tab').nth(3), '07Maria Lopez');
  await page.context().close();
  return { index, unit, board };
};

/** The short lists fill the window, too, so that the same number of rows is rendered. */
export const compareLists = async (browser: Browser, school: School) => {
  const visits = await perLoad(5, async () => ({
    long: await openLists(browser, school, { members: 1000, levels: 20, lessons: 300 }),
    short: await openLists(browser, school, { members: 25, levels: 8, lessons: 20 }),
  }));
  const named = {
    board: 'A leader board of 1,000 students against 25',
    index: 'A unit index of 20 levels against 8',
    unit: 'A unit of 300 lessons against 20',
  };
  for (const list of ['board', 'index', 'unit'] as const) {
    const pairs = visits.map(({ long, short }): Pair => [long[list], short[list]]);
    compare(named[list], 'ms of work', pairs, 1.5);
  }
};
