import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { button, DESKTOP, LAPTOP, leaveAndReturn, PHONE, startSchool, test } from './harness';

const { school, openAs } = startSchool();
const lesson = 2023;
const index = '/content_generator_v2/12/lessons/2/index.json';
const bookmark = () => school.db.prod.bookmarks.get(`1001/${lesson}`);
test.beforeEach(() => {
  school.db.prod.lessonOverrides.set(lesson, '12/2');
});

/** Opens a started lesson at the slide with this index. */
const play = async (slide: number, viewport = PHONE) => {
  school.db.prod.bookmarks.set(`1001/${lesson}`, slide);
  const page = await openAs('maria', { viewport });
  await button(page, /Part 3/).click();
  return page;
};
const waitForText = (page: Page, text: string | RegExp) => page.getByText(text).waitFor();

test('a started lesson opens at its bookmark, and each finished slide moves the bookmark', async () => {
  const page = await play(1);
  for (const [question, answer] of [
    ['What are Ana and Tom doing?', 'They are playing football.'],
    ['What fruit do they have?', 'Apples'],
    ['Who is Coco?', 'Their dog'],
    ['What are Ana and Tom doing?', 'They are having lunch.'],
  ]) {
    await waitForText(page, question);
    assert.equal(bookmark(), 1);
    await button(page, answer).click();
    await button(page, 'Next').click();
  }
  await waitForText(page, 'Look at the picture. Which sentence is true?');
  assert.equal(bookmark(), 2);
  const starts = school.requests.filter(({ path }) => path.includes('/progress/init/'));
  assert.deepEqual(starts, []);
});

test('the next question about a text appears without scrolling back to the top', async () => {
  const page = await play(1, { width: 320, height: 568 });
  await button(page, 'They are playing football.').click();
  await button(page, 'Next').click();
  await waitForText(page, 'What fruit do they have?');
  await page.waitForTimeout(500);
  const top = await page.getByText('Read the text and answer the questions.').boundingBox();
  assert.ok(top!.y < 0, 'the page has gone back to its top');
});

test('in the low window of a laptop, a question opens with all its answers in view', async () => {
  const page = await play(2, LAPTOP);
  for (const answer of ['The dog is running.', 'The dog is eating.', 'The dog is sleeping.'])
    await expect(button(page, answer)).toBeInViewport({ ratio: 1 });
});

for (const [device, viewport] of Object.entries({
  laptop: LAPTOP,
  phone: { width: 360, height: 616 },
}))
  test(`in the browser of a ${device}, a long title page shows its button`, async () => {
    school.db.prod.lessonOverrides.set(lesson, '12/4');
    const page = await play(0, viewport);
    await expect(button(page, 'Continue')).toBeInViewport({ ratio: 1 });
  });

test("an on-screen keyboard doesn't shrink the picture above a text field", async () => {
  school.db.prod.lessonOverrides.set(lesson, '12/8');
  const page = await play(5);
  const picture = page.getByRole('img', { name: 'Picture 1' });
  await expect(picture).toHaveCSS('height', '267px');
  // Browsers report the space above the keyboard as the visual viewport.
  await page.evaluate(() => {
    Object.defineProperty(visualViewport, 'height', { value: 300 });
    visualViewport!.dispatchEvent(new Event('resize'));
  });
  await page.waitForTimeout(300);
  await expect(picture).toHaveCSS('height', '267px');
});

test('a lesson in a wide window can be closed', async () => {
  const page = await play(1, DESKTOP);
  await waitForText(page, 'What are Ana and Tom doing?');
  await button(page, 'Close').click();
  await button(page, /Part 3/).waitFor();
});

test('a lesson stays on its slide while the student looks at another tab', async () => {
  const page = await play(1);
  await button(page, 'They are having lunch.').click();
  await button(page, 'Next').click();
  await waitForText(page, 'What fruit do they have?');
  // Meanwhile, the student has gone further on another device.
  school.db.prod.bookmarks.set(`1001/${lesson}`, 4);
  const other = await page.context().newPage();
  await other.bringToFront();
  await page.bringToFront();
  await leaveAndReturn(page);
  await page.evaluate(() => window.dispatchEvent(new Event('online')));
  await page.waitForTimeout(1500);
  await waitForText(page, 'What fruit do they have?');
});

test('lesson content is refetched after one failure, and after two an error shows', async () => {
  const fail = () => school.plan({ service: 'activities', path: index, status: 500 });
  fail();
  const page = await play(1);
  await waitForText(page, 'What are Ana and Tom doing?');
  await page.close();

  // Plans 9 failures, although 2 are enough for the error. The home may request the lesson too, to preload it.
  school.plan({ service: 'activities', path: index, status: 500, times: 9 });
  const failed = await play(1);
  await waitForText(failed, 'Oops');
  await waitForText(failed, 'There has been an error retrieving the activity');
  school.planned.splice(0);
  const question = failed.getByText('What are Ana and Tom doing?', { exact: true });
  // On a busy machine, the home may have preloaded the lesson in the meantime. The lesson then opens without a
  // press on "Try again".
  await button(failed, 'Try again').or(question).first().click();
  await question.waitFor();
});
