import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { BrowserContextOptions, Page } from 'playwright-core';
import { checkAccess, PASSWORD, startSchool } from './harness';

const { school, open } = startSchool();
const MINUTE = 60_000;

/** The page's clock runs on by itself, and can be moved together with the school's. */
const openHome = async (
  username: string,
  { at = '15:51', deviceIsOff = 0, ...options }: BrowserContextOptions & Start = {},
) => {
  const now = Date.parse(`2026-05-04T${at}:00Z`);
  school.clockOffset = now - Date.now();
  const page = await open('/', options);
  await page.clock.install({ time: now + deviceIsOff });
  await page.reload();
  await page.getByLabel('Email').fill(username);
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await page.getByRole('button', { name: 'Log in' }).click();
  await page.getByText('Live classes', { exact: true }).waitFor();
  return page;
};
type Start = { at?: string; deviceIsOff?: number };

const pass = async (page: Page, ms: number) => {
  school.clockOffset += ms;
  await page.clock.runFor(ms);
};
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const bookings = () =>
  school.arrivals.filter(
    ({ method, path }) => method === 'POST' && path.includes('/requestliveclasses/'),
  );

test('a group class is booked once, waits for its teacher and opens its meeting', async () => {
  // The student's clock is an hour ahead.
  const page = await openHome('maria', { deviceIsOff: 60 * MINUTE });
  await button(page, 'Sign up').first().click();
  await page.getByText('You can take one class at a time.').first().waitFor();
  await checkAccess(page);
  await button(page, 'Confirm').dblclick();
  await page.getByText("We're finding your teacher.").first().waitFor();
  assert.equal(bookings().length, 1);

  // The connection is gone for a while.
  school.plan({
    service: 'webapp',
    path: '/lp2-kravel-webapp/liveclasses*',
    status: 503,
    times: 6,
  });
  await pass(page, 50_000);
  const meeting = page.waitForEvent('popup');
  await button(page, 'Join the class').click();
  await (await meeting).getByText('Maria Lopez').waitFor();
  await button(page, 'Rejoin the class').waitFor();
});
