import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { button, PASSWORD, startSchool, test } from './harness';

const { school, open } = startSchool();

const logIn = async (page: Page, name: string, password = PASSWORD) => {
  await page.getByLabel('Email').fill(name);
  await page.getByLabel('Email').press('Enter');
  await page.keyboard.type(password);
  await page.keyboard.press('Enter');
};
const tabs = (page: Page) => page.getByRole('tab');
const requests = (path: string) => school.requests.filter((a) => a.path.endsWith(path));

test('a student can sign in by keyboard, stays signed in after a reload, and can sign out', async () => {
  const page = await open();
  school.plan({ service: 'sso', path: '/sso-tokens', delayMs: 300 });
  await logIn(page, 'maria');
  // A second press of Enter must not sign in again.
  await page.keyboard.press('Enter');
  await page.getByRole('tab', { name: 'Notifications, unread: 7' }).waitFor();
  assert.equal(await tabs(page).count(), 6);

  await page.reload();
  await page.getByRole('tab', { name: 'Profile' }).click();
  assert.equal(requests('/sso-tokens').length, 1);

  await button(page, 'Sign out').click();
  await page.getByLabel('Password').waitFor();
  await page.reload();
  await page.getByLabel('Password').waitFor();
});

test('a wrong password shows an error and keeps the entries', async () => {
  const page = await open();
  await logIn(page, 'maria', 'guess');
  for (const attempt of [1, 2]) {
    await page.getByText("The email or the password isn't right.").waitFor();
    await page.keyboard.press('Enter');
    await page.getByText("The email or the password isn't right.").waitFor({ state: 'hidden' });
    if (attempt === 1) await button(page, 'Log in').click();
  }
  assert.equal(await page.getByLabel('Email').inputValue(), 'maria');
  assert.equal(await page.getByLabel('Password').inputValue(), 'guess');
});

test('a student whose course is paused sees the reason and a phone number', async () => {
  const page = await open();
  const release = school.hold({ service: 'location', path: '/popularCountries' });
  await logIn(page, 'pablo');
  const card = page.getByRole('dialog', { name: 'Your course is paused' });
  const call = button(card, 'Talk to our team');
  assert.ok(await call.isDisabled());
  release();
  await card.getByText('+1 555 010 0199').waitFor();
  assert.ok(await call.isEnabled());
  await card.getByRole('combobox').selectOption({ label: 'Brazil' });
  await card.getByText('+55 11 5550 0117').waitFor();
  await page.keyboard.press('Escape');
  await card.waitFor({ state: 'hidden' });
});

test('the tabs open once the placement test is taken', async () => {
  const page = await open('/', { locale: 'pt-BR' });
  await page.getByLabel('E-mail').fill('nuno');
  await page.getByLabel('Senha').fill(PASSWORD);
  await page.getByLabel('Senha').press('Enter');
  await button(page, 'Sair').waitFor();
  assert.equal(await tabs(page).count(), 0);

  school.db.prod.students.find((s) => s.username === 'nuno')!.vtPlacementTestTaken = true;
  await page.reload();
  await tabs(page).first().waitFor();
  assert.equal(requests('/sso-tokens').length, 1);
});

test('an outdated app only shows a request to update', async () => {
  school.db.prod.device.remoteValues.minRequiredVersion = '99.0.0';
  const page = await open('/profile');
  await button(page, 'Update now').waitFor();
  assert.equal(await page.getByLabel('Password').count(), 0);
  await page.goBack().catch(() => {});
  assert.equal(await page.getByLabel('Password').count(), 0);
});

test('a forgotten password can be reset by email', async () => {
  const page = await open();
  const forgotten = button(page, /forgot your password/i);
  await forgotten.click();
  const card = page.getByRole('dialog');
  const email = card.getByLabel('Email');
  await email.press('Escape');
  await card.waitFor({ state: 'hidden' });
  await forgotten.click();
  await email.fill('nobody@students.example');
  await email.press('Enter');
  await card.getByText("We don't know this email address.").waitFor();
  await email.fill('maria@students');
  await card.getByText("We don't know this email address.").waitFor({ state: 'hidden' });
  await email.press('Enter');
  await card.getByText('Please enter a valid email address.').waitFor();
  await card.getByText("We don't know this email address.").waitFor();
  await email.fill('maria@students.example');
  await email.press('Enter');
  await card.getByText('Thank you!').waitFor();
  assert.equal(requests('/login/pwreset').length, 2);
});

test('a deep link opens after the sign-in, but not for the next student', async () => {
  const page = await open('/progress');
  await logIn(page, 'maria');
  await page.getByRole('tab', { name: 'Progress', selected: true }).waitFor();
  await page.waitForURL('**/progress');

  const other = await page.context().newPage();
  await other.goto('http://localhost:4700/');
  await other.getByRole('tab', { name: 'Profile' }).click();
  await button(other, 'Sign out').click();
  await page.getByLabel('Password').waitFor();
  await logIn(page, 'ana');
  await page.getByRole('tab', { selected: true }).waitFor();
  assert.equal(new URL(page.url()).pathname, '/');
});

test('a deep link opens its screen above the tabs', async () => {
  const page = await open();
  await logIn(page, 'maria');
  await tabs(page).first().waitFor();
  await page.goto('http://localhost:4700/game/rules?title=x');
  await button(page, 'Close').waitFor();
  assert.equal(new URL(page.url()).pathname, '/game/rules');
  assert.equal(await page.getByRole('tab').count(), 0);
  await button(page, 'Close').click();
  await tabs(page).first().waitFor();

  await page.getByRole('tab', { name: 'Progress' }).click();
  await page.waitForURL('**/progress');
  await page.reload();
  await page.getByRole('tab', { name: 'Progress', selected: true }).waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
  assert.equal(new URL(page.url()).pathname, '/');
});

test('the app is in Spanish for Spanish speakers', async () => {
  const page = await open('/', { locale: 'es-MX' });
  await button(page, 'Iniciar sesión').waitFor();

  const english = await open();
  // The home must appear in the student's language at once, and not first in the device's language.
  await english.evaluate(() => {
    new MutationObserver(() => {
      const tabs = [...document.querySelectorAll('[role=tab]')];
      if (tabs.some(({ ariaLabel }) => ariaLabel === 'Profile'))
        document.documentElement.dataset.turned = 'true';
    }).observe(document.body, { childList: true, subtree: true });
  });
  school.plan({ service: 'tools', path: '/v1/nls/es/messages', delayMs: 1500 });
  await logIn(english, 'ana');
  await english.getByRole('tab', { name: 'Perfil' }).waitFor();
  assert.equal(await english.evaluate(() => document.documentElement.dataset.turned), undefined);
});

test('a student can sign in even if the feature flags fail to load', async () => {
  school.plan({ service: 'webapp', path: '/lp2-kravel-webapp/configurations', status: 503 });
  school.plan({
    service: 'webapp',
    path: '/lp2-kravel-webapp/beta-testers',
    status: 503,
    times: 9,
  });
  const page = await open();
  await logIn(page, 'maria');
  await tabs(page).first().waitFor();
  assert.equal(await tabs(page).count(), 5);
});
