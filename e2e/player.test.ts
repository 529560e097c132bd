import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { DESKTOP, PHONE, startSchool } from './harness';

const { open } = startSchool();
const play = (options: string, viewport = PHONE) =>
  open(`/?${options}#lesson-player`, { viewport }, 'gallery.localhost');
const counts = (page: Page, text: string) => page.getByText(text, { exact: true }).waitFor();

for (const [viewer, viewport] of Object.entries({ ISC: PHONE, LESSON: DESKTOP })) {
  test(`a lesson plays to its end in the ${viewer} viewer`, async () => {
    const page = await play(`viewer=${viewer}`, viewport);
    for (const done of [1, 2, 3]) {
      await counts(page, `${done} / 3`);
      await page.screenshot({ path: `/tmp/g_${viewer}_${done}.png` });
      await page.getByRole('button', { name: 'Next', exact: true }).click();
    }
    await page.getByRole('button', { name: 'Finish' }).click();
    await page.getByText('The lesson ended with: finish').waitFor();
  });
}

test('a lesson opens where it was left and goes back and on by the arrows', async () => {
  const page = await play('bookmark=2&language=en', DESKTOP);
  await counts(page, '3 / 3');
  const back = page.getByRole('button', { name: 'Previous activity' });
  const on = page.getByRole('button', { name: 'Next activity' });
  await back.click();
  await page.waitForTimeout(700);
  await back.click();
  await page.waitForTimeout(700);
  assert.equal(await back.isDisabled(), true);
  await on.dblclick();
  await page.waitForTimeout(700);
  assert.equal(await back.isDisabled(), false);
});
