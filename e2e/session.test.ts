import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { PASSWORD, startSchool } from './harness';

const { school, open } = startSchool();
const DAY = 24 * 60 * 60 * 1000;

const signIn = async (page: Page, username: string, password = PASSWORD) => {
  await page.getByLabel('Email').fill(username);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Log in' }).click();
};
const home = (page: Page) => page.getByRole('tab', { name: 'Home' });
const logIn = (page: Page) => page.getByRole('button', { name: 'Log in' });

/** The student turns to another page and returns. */
const leaveAndReturn = (page: Page) =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: state });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
const requests = (path: string) => school.arrivals.filter((arrival) => arrival.path.endsWith(path));
const arrives = async (path: string) => {
  for (let i = 0; i < 100 && !requests(path).length; i++) {
    await new Promise((done) => setTimeout(done, 50));
  }
  assert.notEqual(requests(path).length, 0, `${path} was never asked for`);
};

test('the access token goes to the hosts that want it, and to no other', async () => {
  const page = await open();
  await signIn(page, 'maria');
  await home(page).waitFor();
  const [profile] = requests('/v1/profile/person/lite/1001');
  assert.match(profile.authorization ?? '', /^Bearer \S+$/);
  await arrives('/v1/progresses');
  assert.equal(requests('/v1/progresses')[0].authorization, undefined);
});

test('a password stays out of logs and reports', async () => {
  const page = await open();
  const written: string[] = [];
  page.on('console', (message) => written.push(message.text()));
  school.plan({ service: 'sso', path: '/sso-tokens', status: 500 });
  await signIn(page, 'maria', 'my-old-password');
  await arrives('/reports');
  assert.doesNotMatch(JSON.stringify([written, requests('/reports')]), /my-old-password/);
});

test('yesterday’s tokens are renewed on the first return, not at the start', async () => {
  school.clockOffset = -DAY;
  const page = await open();
  await signIn(page, 'maria');
  await home(page).waitFor();
  school.clockOffset = 0;
  school.arrivals.length = 0;

  await page.reload();
  await home(page).waitFor();
  assert.equal(requests('/sso-tokens').length, 0);
  const stored = () => page.evaluate(() => localStorage.getItem('user'));
  const before = await stored();
  await leaveAndReturn(page);
  await page.waitForFunction((old) => localStorage.getItem('user') !== old, before);
  await leaveAndReturn(page);
  assert.equal(requests('/sso-tokens').length, 1);
  assert.equal(requests('/v1/profile/person/lite/1001').length, 1);
});

test('in a retail centre nobody is signed in any more after a return', async () => {
  school.clockOffset = -DAY;
  const page = await open();
  await signIn(page, 'maria');
  await home(page).waitFor();
  await page.evaluate(() => localStorage.setItem('centrosModeEnabled', 'true'));
  await page.reload();
  await home(page).waitFor();
  school.plan({ service: 'sso', path: '/sso-tokens', delayMs: 500 });
  await leaveAndReturn(page);
  await logIn(page).waitFor();
  await page.waitForTimeout(1000);
  await page.reload();
  await logIn(page).waitFor();
});

test('whoever signs out does so in every tab, and in as well', async () => {
  const page = await open();
  const other = await page.context().newPage();
  await other.goto(page.url());
  await logIn(other).waitFor();
  await signIn(page, 'maria');
  await home(other).waitFor();
  await other.getByRole('tab', { name: 'Profile' }).click();
  await other.getByRole('button', { name: 'Sign out' }).click();
  await logIn(page).waitFor();
});

test('the start goes on when the switches fail to arrive', async () => {
  school.plan({ service: 'webapp', path: '/lp2-kravel-webapp/configurations', status: 500 });
  await logIn(await open()).waitFor();
});

test('the app speaks the language of the profile', async () => {
  const page = await open();
  await signIn(page, 'deniz');
  await page.getByRole('tab', { name: 'Ana sayfa' }).waitFor();
  assert.equal(await page.evaluate(() => localStorage.getItem('PREFERRED_LANG')), 'tr');
});
