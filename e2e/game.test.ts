import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { award } from '../school/game';
import { button, leaveAndReturn, startSchool, test } from './harness';

const { school, openAs } = startSchool();

const openGame = async (username: string) => {
  const page = await openAs(username);
  await page.getByRole('tab').nth(3).click();
  return page;
};
const board = (page: Page) => page.getByRole('list').filter({ hasText: 'Maria Lopez' });
/** Returns the distance between the top of the leaderboard's visible part and the student's row. */
const ownRowTop = async (page: Page) => {
  const row = await board(page).getByRole('listitem').filter({ hasText: 'Maria' }).boundingBox();
  const shown = await board(page).locator('xpath=../..').boundingBox();
  return row!.y - shown!.y;
};

test('the leaderboard opens at the student’s row, and follows it when points are added', async () => {
  const page = await openGame('maria');
  await page.getByText('07', { exact: true }).waitFor();
  const top = await ownRowTop(page);
  assert.ok(top >= 0 && top < 10, `the row lies at ${top}`);
  await button(page, '1,840').waitFor();

  // The student earns points on another device. The leaderboard shows them when the student returns to the
  // app.
  const { prod } = school.db;
  award(prod, prod.students[0], 'COMPLETE_LEVEL');
  await leaveAndReturn(page);
  await page.getByText('01', { exact: true }).waitFor();
  await button(page, '2,040').waitFor();
  const now = await ownRowTop(page);
  assert.ok(now >= 0 && now < 10, `the row lies at ${now}`);
});

test('the leaderboard starts with a whole row even for a student near its end', async () => {
  school.db.prod.games.students.get(1001)!.weekPoints = 0;
  const page = await openGame('maria');
  await board(page).getByText('24', { exact: true }).waitFor();
  const shown = await board(page).locator('xpath=../..').boundingBox();
  const rows = await board(page).getByRole('listitem').all();
  const tops = await Promise.all(rows.map(async (row) => (await row.boundingBox())!.y - shown!.y));
  assert.ok(
    tops.some((top) => Math.abs(top) < 2),
    `rows at ${tops.join()}`,
  );
});

test('the text of the weekly badge is in English, and can be translated', async () => {
  school.db.prod.students[0].preferredLang = 'es';
  const page = await openGame('maria');
  await button(page, /Compass|Suitcase|Balloon|Lighthouse/)
    .first()
    .click();
  await page.getByText('TOP 10', { exact: true }).waitFor();
  const translation = button(page, 'Traducción');
  const text = () => translation.locator('xpath=..').innerText();
  const english = await text();
  await translation.click();
  const spanish = await text();
  assert.notEqual(spanish, english);
  assert.match(spanish, / (el|la|los|las|un|una) /);
  await translation.click();
  assert.equal(await text(), english);
});

test('the game rules open at the chosen section', async () => {
  const page = await openGame('omar');
  school.plan({ service: 'rules', path: '/*', status: 503, times: 2 });
  await button(page, 'How to earn badges').click();
  await button(page, 'Try again').click();
  const rules = page.frameLocator('iframe');
  await rules.getByRole('heading', { name: 'Badges' }).waitFor();
  assert.match((await page.locator('iframe').getAttribute('src'))!, /\/EN\/index\.html#badges$/);
  await button(page, 'Close').last().click();
  await page.getByRole('heading', { name: 'Your seat is waiting' }).waitFor();
});
