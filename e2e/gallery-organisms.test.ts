import assert from 'node:assert/strict';
import type { Locator } from '@playwright/test';
import { button, DESKTOP, startSchool, test } from './harness';

const { openGallery } = startSchool();

/** Waits until a row of cards has stopped scrolling, and returns its scroll position. */
const finalScrollOf = async (row: Locator) => {
  const read = () =>
    row.evaluate((element) => {
      const list = Array.from(element.querySelectorAll('*')).find(
        (e) => e.scrollWidth > e.clientWidth,
      );
      return list!.scrollLeft;
    });
  let [before, now] = [-1, await read()];
  while (before !== now) {
    await new Promise((done) => setTimeout(done, 250));
    [before, now] = [now, await read()];
  }
  return now;
};

test('the arrows of a carousel scroll by one card, and are disabled at the ends', async () => {
  const page = await openGallery('carousels', { viewport: DESKTOP });
  const row = page.getByTestId('three');
  const [previous, next] = ['Previous', 'Next'].map((name) => button(row, name));
  await next.scrollIntoViewIfNeeded();
  assert.deepEqual([await previous.isDisabled(), await next.isDisabled()], [true, false]);
  await next.click();
  assert.equal(await finalScrollOf(row), 281);
  assert.deepEqual([await previous.isDisabled(), await next.isDisabled()], [false, true]);
  await previous.click();
  assert.equal(await finalScrollOf(row), 0);
  assert.deepEqual([await previous.isDisabled(), await next.isDisabled()], [true, false]);
});

test('after a swipe, a key or the mouse wheel, a carousel snaps to the start of a card', async () => {
  const page = await openGallery('carousels', { hasTouch: true });
  const row = page.getByTestId('tests');
  await row.scrollIntoViewIfNeeded();
  const box = (await row.boundingBox())!;
  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', moved = 0) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x: box.x + 250 - moved, y: box.y + 100 }],
    });
  await touch('touchStart');
  for (let moved = 20; moved <= 160; moved += 20) await touch('touchMove', moved);
  await touch('touchEnd');
  const swiped = await finalScrollOf(row);
  assert.ok(swiped > 0 && swiped % 185 === 0, `${swiped}`);

  await button(row, 'Previous').focus();
  await page.keyboard.press('Tab');
  await page.keyboard.press('ArrowRight');
  assert.equal(await finalScrollOf(row), swiped + 185);

  await page.mouse.move(box.x + box.width / 2, box.y + box.height / 2);
  await page.mouse.wheel(300, 0);
  const wheeled = await finalScrollOf(row);
  assert.ok(wheeled > swiped + 185 && wheeled % 185 === 0, `${wheeled}`);
});

test('a carousel of 200 cards only renders those near the viewport', async () => {
  const page = await openGallery('carousels', { viewport: DESKTOP });
  const row = page.getByTestId('tests');
  await row.scrollIntoViewIfNeeded();
  const cards = row.getByText(/^Attempt \d+$/);
  const next = button(row, 'Next');
  const box = (await row.boundingBox())!;
  await page.mouse.move(box.x + box.width / 2, box.y + box.height / 2);
  let most = 0;
  for (let turns = 0; turns < 200 && (await next.isEnabled()); turns++) {
    await page.mouse.wheel(900, 0);
    await page.waitForTimeout(100);
    most = Math.max(most, await cards.count());
  }
  assert.equal(await cards.last().innerText(), 'Attempt 200');
  assert.ok(most > 5 && most < 60, `${most} cards at once`);
});

test('the list of hours opens at the chosen one, or at the first if there is none', async () => {
  const page = await openGallery('choices-and-invitations');
  const chosen = page.getByRole('radio', { checked: true });
  assert.match(await chosen.innerText(), /^17:20/);
  await button(page, 'Previous hour').click();
  await page.getByText('10:20', { exact: true }).waitFor();
  await button(page, 'Next hour').click();
  await chosen.click();
  await page.getByText('Chosen: none').waitFor();
  await page.getByText('9:20', { exact: true }).click();
  await page.getByText('Chosen: 2024-12-31T9:20').waitFor();
  assert.match(await chosen.innerText(), /^9:20/);
});

test('choosing a reason by mouse or key reports it once', async () => {
  const page = await openGallery('choices-and-invitations');
  const reason = (name: string) => page.getByRole('radio', { name });
  await page.getByText('It is harmful', { exact: true }).click();
  await reason('It is not true').click();
  await reason('Something else').press(' ');
  await reason('It is harmful').press('Enter');
  await page.getByText('Reported: HARMFUL NOT_TRUE OTHER HARMFUL', { exact: true }).waitFor();
  assert.equal(await page.getByRole('radio', { name: 'It is harmful' }).isChecked(), true);
});

test('a day with activity opens its list, and the calendar continues into the next year', async () => {
  const page = await openGallery('level-progress', { viewport: { width: 1600, height: 900 } });
  await page.getByText('Dec 2024').waitFor();
  await button(page, /^Wednesday 18 December 2024/).click();
  await button(page, /^Tuesday 31 December 2024/).click();
  await page.getByText('10:40 AM - 09:05 AM').waitFor();
  await page.getByText('Tuesday, December 31, 2024').waitFor();
  await page.getByText('Back', { exact: true }).click();

  await button(page, 'All activities').click();
  await page.getByRole('menuitem', { name: 'Live classes' }).click();
  await page.getByText('Filter: LIVE_CLASS').waitFor();
  await button(page, 'Next').click();
  await page.getByText('Jan 2025').waitFor();
  await button(page, /^Wednesday 1 January 2025/).click();
  await page.getByText('Wednesday, January 01, 2025').waitFor();
  await page.getByText('Make plans').waitFor();
  assert.equal(await page.getByText('At the airport').count(), 0);
});

test('the field of a menu shows the chosen item', async () => {
  const page = await openGallery('page-parts');
  await button(page, 'Country').click();
  await page.getByRole('menuitem', { name: 'Brazil' }).click();
  await page.getByText('Country: br').waitFor();
  await button(page, 'Country, Brazil').waitFor();
});
