import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { button, closeAlert, startSchool, test } from './harness';

const { school, open } = startSchool();

const tapLogo = async (page: Page, taps: number) => {
  const logo = (await page.locator('svg').first().boundingBox())!;
  for (let i = 0; i < taps; i++) await page.mouse.click(logo.x + 80, logo.y + 30);
};

test('five quick taps on the logo open the developer panel, which switches to staging and another country', async () => {
  const page = await open();
  const panel = page.getByRole('dialog', { name: 'Developer panel' });
  await page.getByLabel('Password', { exact: true }).waitFor();
  await tapLogo(page, 4);
  await page.waitForTimeout(700);
  await tapLogo(page, 1);
  await page.waitForTimeout(300);
  assert.equal(await panel.isVisible(), false);
  await page.waitForTimeout(300);
  await tapLogo(page, 5);
  await panel.waitFor();

  const choose = async (menu: string, item: string) => {
    await button(panel, menu).click();
    await page.getByRole('menuitem', { name: item, exact: true }).click();
  };
  await choose('Click here to change the country/region', 'BR');
  await panel.getByText('Current country/region: US').waitFor();
  const before = school.requests.length;
  await choose('Click here to change Environment', 'STG');
  await panel.getByText('Current environment: stg').waitFor();
  await panel.getByText('Current country/region: BR').waitFor();

  await button(panel, 'Request an app check token').click();
  await panel.getByText('AppCheck Token received: true').waitFor();
  // Presses Escape repeatedly, because the panel may miss a key press while it loads the texts of staging.
  for (let presses = 0; presses < 5 && (await panel.isVisible()); presses++) {
    await page.keyboard.press('Escape');
    await panel.waitFor({ state: 'hidden', timeout: 1000 }).catch(() => {});
  }
  assert.equal(await panel.isVisible(), false);
  await page.getByText('WARNING: STG').waitFor();
  await page.reload();
  await page.getByText('WARNING: STG').waitFor();
  const requests = school.requests.slice(before).filter(({ service }) => service === 'tools');
  assert.ok(requests.length > 0 && requests.every(({ environment }) => environment === 'stg'));
});

test('clearing the storage resets the environment that a tester chose', async () => {
  const page = await open();
  await page.getByLabel('Password', { exact: true }).waitFor();
  await page.evaluate(() => localStorage.setItem('ENVIRONMENT', '"stg"'));
  await page.reload();
  await page.getByText('WARNING: STG').waitFor();
  await tapLogo(page, 5);
  const alertClosed = closeAlert(page, 'Storage cleared');
  await button(page, 'Clear Storage').click();
  await alertClosed;
  await page.reload();
  await page.getByLabel('Password', { exact: true }).waitFor();
  assert.equal(await page.getByText('WARNING: STG').count(), 0);
});
