import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { button, startSchool, test, until, waitUntilStill } from './harness';

const { school, openAs } = startSchool();
/** The school's key for Linh's bookmark in her next lesson, which is an older lesson. */
const KEY = '1004/2054';

const openLesson = async (slide = 1) => {
  if (slide > 1) school.db.prod.bookmarks.set(KEY, slide - 1);
  const page = await openAs('linh');
  await button(page, /Part 4/).click();
  await waitForSlide(page, slide);
  return page;
};
const waitForSlide = (page: Page, slide: number) =>
  page.getByText(`${slide} / 12`, { exact: true }).waitFor();
/** Waits until screen readers announce this verdict. */
const waitForVerdict = (page: Page, text: string) =>
  page.locator('[aria-live=polite]').getByText(text, { exact: true }).first().waitFor();
const choose = async (page: Page, blank: string, word: string) => {
  await button(page, blank).click();
  await page.getByRole('menuitem', { name: word, exact: true }).click();
};
const goOn = async (page: Page, next: number) => {
  await waitUntilStill(button(page, 'Continue'));
  await button(page, 'Continue').click();
  await waitForSlide(page, next);
};

/** Waits until the school has the bookmark, so that no late request reaches the next test. */
const waitForBookmark = async (page: Page, slide: number) => {
  const { bookmarks } = school.db.prod;
  for (let i = 0; i < 200 && bookmarks.get(KEY) !== slide - 1; i++) await page.waitForTimeout(50);
  assert.equal(bookmarks.get(KEY), slide - 1);
};

test('a double click advances a new lesson by one slide, and the lesson reopens where it was closed', async () => {
  const page = await openLesson();
  await button(page, 'Continue').dblclick();
  await waitForSlide(page, 2);
  await page.waitForTimeout(600);
  await waitForSlide(page, 2);
  await goOn(page, 3);
  await goOn(page, 4);
  await waitForBookmark(page, 4);
  await button(page, 'Close').last().click();
  await button(page, /Part 4/).click();
  await waitForSlide(page, 4);
});

test('every question has to be answered correctly before the student can continue', async () => {
  const page = await openLesson(5);
  await page.getByRole('radio', { name: 'A coffee and a dessert' }).click();
  await button(page, 'Check Answer').click();
  await waitForVerdict(page, 'Wrong');
  assert.equal(await button(page, 'Continue').count(), 0);
  await page.getByRole('radio', { name: 'Only a coffee' }).click();
  await button(page, 'Check Answer').click();
  await waitForVerdict(page, 'Right');
  await goOn(page, 6);

  const words = ['starter', 'main course', 'dessert', 'starter'];
  await waitUntilStill(button(page, 'Picture 1'));
  for (const [index, word] of words.entries()) {
    await choose(page, `Picture ${index + 1}`, word);
  }
  await button(page, 'Check Answers').click();
  assert.equal(await button(page, 'Continue').count(), 0);
  await choose(page, 'Picture 4: starter, Wrong', 'drink');
  await button(page, 'Check Answers').click();
  await goOn(page, 7);

  for (const option of await page.getByRole('radio').all()) {
    if (await button(page, 'Continue').count()) break;
    await option.click();
    await button(page, 'Check Answer').click();
  }
  await goOn(page, 8);

  await waitUntilStill(button(page, 'Blank 1'));
  for (const [index, word] of ['menu', 'soup', 'would', 'sandwich', "don't"].entries()) {
    await choose(page, `Blank ${index + 1}`, word);
  }
  await button(page, 'Check Answers').click();
  await goOn(page, 9);

  const typed = ['Have ', 'ı´d', 'no.', 'please'];
  for (const [index, word] of typed.entries())
    await page.getByLabel(`Blank ${index + 1}`).fill(word);
  await button(page, 'Check Answers').click();
  assert.equal(await page.getByLabel('Blank 3').getAttribute('aria-invalid'), 'true');
  await page.getByLabel('Blank 3').fill('no');
  await button(page, 'Check Answers').click();
  // The app accepts other spellings, and then replaces them with the lesson's own.
  await until(async () => (await page.getByLabel('Blank 2').inputValue()) === "I'd");
  await goOn(page, 10);

  const order = async (sentence: string[]) => {
    for (const word of sentence) await button(page, word).click();
    await button(page, 'Check Answer').click();
  };
  await order(['we', 'Could', 'have', 'the', 'bill,', 'please?']);
  await button(page, 'Check Answer').waitFor({ state: 'detached' });
  await order(['Could', 'we', 'have', 'the', 'bill,', 'please?']);
  await page.getByText('Could we have the bill, please?').waitFor();
  await goOn(page, 11);
  await waitForBookmark(page, 11);
});

test('Enter on "Continue" moves the focus to the next slide', async () => {
  const page = await openLesson(5);
  await page.getByRole('radio', { name: 'Only a coffee' }).click();
  await button(page, 'Check Answer').press('Enter');
  await button(page, 'Continue').press('Enter');
  await waitForSlide(page, 6);
  await page.getByRole('heading', { name: 'Instructions:' }).and(page.locator(':focus')).waitFor();
});

test('a sound that fails to load shows an error, and the lesson can continue', async () => {
  const page = await openLesson(3);
  // Finds only visible texts, because the home behind the lesson has a countdown, too.
  const time = (text: string) => page.getByText(text).filter({ visible: true }).first();
  await time('00:29').waitFor();
  await Promise.all([time('00:01').waitFor(), button(page, 'Play').click()]);
  await button(page, 'Pause').click();
  await page.context().route('**/meal-question.mp3', (route) => route.abort());
  await goOn(page, 4);
  await goOn(page, 5);
  await page.getByText('Error', { exact: true }).waitFor();
  assert.equal(await page.getByRole('slider').isDisabled(), true);
  await page.getByRole('radio', { name: 'Only a coffee' }).click();
  await button(page, 'Check Answer').click();
  await goOn(page, 6);
  await waitForBookmark(page, 6);
});
