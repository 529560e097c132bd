import assert from 'node:assert/strict';
import { button, startSchool, stopClock, test, until } from './harness';

const { openGallery } = startSchool();

test('a toast shows above an open modal, and the next one on the page', async () => {
  const page = await openGallery('toasts');
  await page.getByText('Open a modal').click();
  const modal = page.getByRole('dialog');
  await button(modal, 'Warn').click();
  const inModal = modal.getByRole('alert');
  await inModal.waitFor();
  // This click on the toast fails if the modal covers the toast.
  await button(inModal, 'Close').click();
  await inModal.waitFor({ state: 'hidden' });
  await button(modal, 'Close').click();
  await modal.waitFor({ state: 'hidden' });

  await button(page, 'Error with a way out').click();
  const lasting = page.getByRole('alert').filter({ hasText: 'already has an account' });
  await page.waitForFunction(() => document.querySelectorAll('[role="alert"]').length === 4);
  await button(lasting.last(), 'Log in').click();
  await page.waitForFunction(() => document.querySelectorAll('[role="alert"]').length === 3);
});

test('the first item of a picker can be chosen without selecting another one before', async () => {
  const page = await openGallery('pickers');
  const field = button(page, 'Area code');
  await field.click();
  const dialog = page.getByRole('dialog', { name: 'Where is your phone from?' });
  await dialog.getByRole('listbox').press('ArrowDown');
  await button(dialog, 'OK').click();
  await page.getByText('Reported: 54').waitFor();

  const filled = button(page, 'Area code, Argentina (+54)');
  await filled.press('Enter');
  await dialog.getByRole('option', { name: 'Brazil' }).click();
  // Without this pause, the next click would count as the second half of a double tap.
  await page.waitForTimeout(600);
  await page.mouse.click(10, 10);
  await dialog.waitFor({ state: 'hidden' });
  await page.getByText('Reported: 54').waitFor();
  assert.ok(await filled.evaluate((element) => element === document.activeElement));
  await filled.press('Enter');
  // Typing selects the option that begins with these letters, as in a native `select`. The picker doesn't use
  // a `select`, because phones render it as an empty box.
  assert.equal(await dialog.locator('select').count(), 0);
  await page.keyboard.type('viet');
  await dialog.getByRole('option', { name: 'Vietnam', selected: true }).waitFor();
  await dialog.getByRole('listbox').press('Escape');
  await dialog.waitFor({ state: 'hidden' });
  assert.ok(await filled.evaluate((element) => element === document.activeElement));
});

test('a menu runs the chosen action and closes', async () => {
  const page = await openGallery('pickers');
  await button(page, 'Menu').click();
  await page.getByRole('menuitem', { name: 'Remove' }).click();
  await page.getByText('Done: Remove').waitFor();
  await page.getByRole('menuitem').first().waitFor({ state: 'hidden' });
});

test('progress bars and steppers show the right progress', async () => {
  const page = await openGallery('progress');
  const bar = page.getByRole('progressbar').first();
  const track = (await bar.boundingBox())!;
  const fill = async () => (await bar.locator('div').first().boundingBox())!.width / track.width;
  await until(async () => Math.round((await fill()) * 100) === 50);
  await button(page, '1.234').click();
  await page.getByText('123%').first().waitFor();
  await until(async () => (await fill()) === 1);

  const [horizontal, vertical] = await page.getByRole('img', { name: 'Step 2 of 3' }).all();
  const bars = async (stepper: typeof horizontal) => {
    const boxes = await stepper!.locator('div').all();
    const [base, progress] = await Promise.all(boxes.map((box) => box.boundingBox()));
    return { base: base!, progress: progress! };
  };
  const flat = await bars(horizontal);
  assert.deepEqual([flat.base.width, flat.progress.width], [128, 64]);
  const tall = await bars(vertical);
  assert.deepEqual(
    [tall.base.height, tall.progress.height, tall.progress.y - tall.base.y],
    [192, 64, 56],
  );
});

test('a text disappears at once when it is translated, and its translation follows', async () => {
  const page = await openGallery('progress');
  const text = page.getByText('What did you do yesterday');
  await text.waitFor();
  await page.clock.install();
  await stopClock(page);
  await button(page, 'Spanish').click();
  await text.waitFor({ state: 'detached' });
  const translation = page.getByText('Muy bien');
  assert.equal(await translation.count(), 0);
  await page.clock.resume();
  await translation.waitFor();
});

test('a card can be chosen by mouse and keyboard, and only one at a time', async () => {
  const page = await openGallery('composites');
  const card = (name: string) => page.getByRole('radio', { name });
  await card('Steady').click();
  assert.ok(await card('Steady').isChecked());
  await card('Without a picture').press(' ');
  assert.deepEqual(
    [await card('Steady').isChecked(), await card('Without a picture').isChecked()],
    [false, true],
  );
});

for (const name of ['composites', 'pickers', 'progress', 'toasts']) {
  test(`every control of "${name}" has a name`, async () => {
    const page = await openGallery(name);
    await page.getByRole('heading').first().waitFor();
    const controls = page.getByRole('button').or(page.getByRole('radio'));
    assert.ok((await controls.count()) > 0);
    for (const control of await controls.all()) {
      const outline = await control.ariaSnapshot();
      assert.match(outline, /^- \w+ "[^"]*\w[^"]*"|^- \w+: /, outline);
    }
  });
}
