import assert from 'node:assert/strict';
import { button, DESKTOP, PHONE, startSchool, test, until } from './harness';

const { school, open } = startSchool();
const play = (options: string, viewport = PHONE) =>
  open(`/?language=en&${options}#lesson-player`, { viewport }, 'gallery.localhost');
const findPosts = (path: string) =>
  school.requests.filter((a) => a.method === 'POST' && a.path.includes(path));

test('a question to a teacher is sent exactly as typed, and the lesson stays on its slide', async () => {
  const page = await play('bookmark=2', DESKTOP);
  await button(page, 'Ask a teacher about this lesson').click();
  const dialog = page.getByRole('dialog', { name: 'Ask a teacher' });
  const box = dialog.getByRole('textbox');
  await box.fill(' \n ');
  assert.equal(await button(page, 'Send').isDisabled(), true);

  await box.fill('');
  await page.keyboard.type(' Why "to go"?');
  await page.keyboard.press('Enter');
  await page.keyboard.type('And "for here"? ');
  await page.setViewportSize({ width: 700, height: 900 });
  await button(page, 'Send').click();
  await page.getByText('Thank you for your question!').waitFor();
  assert.deepEqual(findPosts('/feedback/request/save').at(-1)?.body, {
    requestType: 'ASK_A_TEACHER',
    courseId: 501,
    question: ' Why "to go"?\nAnd "for here"? ',
    personId: 1001,
  });

  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'detached' });
  await page.getByText('Excuse me. Where is the station?').waitFor();
});

test('opening a dialog pauses the sound, because the dialog covers its buttons', async () => {
  const page = await play('bookmark=2');
  await button(page, 'Play').click();
  await button(page, 'Pause').waitFor();
  await button(page, 'Report a problem').click();
  await page.getByLabel('Play').first().waitFor({ state: 'attached' });
  await button(page, 'Cancel').click();
  await button(page, 'Play').click();
  await button(page, 'Pause').waitFor();
});

test('while a question is being sent, the form is empty, and its text returns if sending fails', async () => {
  const page = await play('bookmark=2', DESKTOP);
  const openQuestionForm = () => button(page, 'Ask a teacher about this lesson').click();
  const question = page.getByRole('textbox');
  const release = school.hold({
    service: 'webapp',
    path: '/lp2-kravel-webapp/feedback/request/save',
    method: 'POST',
    status: 500,
  });
  await openQuestionForm();
  await question.fill('Why?');
  await button(page, 'Send').click();
  await button(page, 'Cancel').click();
  await openQuestionForm();
  assert.equal(await question.inputValue(), '');
  release();
  await page.getByRole('alert').getByText("That didn't work. Please try again.").waitFor();
  assert.equal(await question.inputValue(), 'Why?');
  assert.equal(findPosts('/feedback/request/save').length, 1);
});

test('the draft of a problem report is kept for its own slide only', async () => {
  const page = await play('lesson=12/4&bookmark=5', DESKTOP);
  const gap = button(page, 'Blank 1');
  const report = page.getByRole('textbox');
  const openReport = () => button(page, 'Report a problem').click();
  await openReport();
  await report.fill('No sound');
  await button(page, 'Cancel').click();
  await button(page, 'Previous activity').click();
  await gap.waitFor({ state: 'detached' });
  await openReport();
  assert.equal(await report.inputValue(), '');
  await button(page, 'Cancel').click();
  await button(page, 'Next activity').click();
  await gap.waitFor();
  await openReport();
  assert.equal(await report.inputValue(), 'No sound');
});

test('a problem report that failed to send shows an error, and can be sent again with its text', async () => {
  const page = await play('bookmark=2');
  await button(page, 'Report a problem').click();
  await page.getByRole('textbox').fill('No sound');
  await button(page, 'Cancel').click();
  await button(page, 'Report a problem').click();
  school.plan({ service: 'courses', path: '/v1/lesson-errors', method: 'POST', status: 500 });
  await button(page, 'Send').click();
  await page.getByRole('alert').getByText("That didn't work. Please try again.").waitFor();
  await button(page, 'Try again').click();
  assert.equal(await page.getByRole('textbox').inputValue(), 'No sound');

  await button(page, 'Send').click();
  await page.getByText("Thank you! We'll look into it.").waitFor();
  const { errorDate, os, userAgent, ...report } = findPosts('/lesson-errors')[1].body as Record<
    string,
    string
  >;
  assert.ok(Math.abs(Date.now() - Date.parse(errorDate)) < 60_000);
  assert.ok(os && userAgent.includes('Chrome'));
  assert.deepEqual(report, {
    message: 'No sound',
    courseId: 501,
    mobile: false,
    resolved: false,
    contactId: 'contact-1001',
    device: null,
    browserLanguage: 'en-US',
    screenSize: '844 x 390',
    elementId: 'directions',
    browser: 'Chrome',
  });
});

test('each new star rating is sent once, and after a failed one the question stays', async () => {
  const page = await play('bookmark=3');
  const question = page.getByText('How did you like this lesson?');
  await question.waitFor();
  school.plan({ service: 'webapp', path: '/lp2-kravel-webapp/course/rate/*', status: 500 });
  await page.getByRole('radio', { name: '4 of 5 stars' }).click();
  await page.getByRole('alert').getByText("That didn't work. Please try again.").waitFor();
  await question.waitFor();
  for (const stars of [3, 3, 5]) {
    await page.getByRole('radio', { name: `${stars} of 5 stars` }).click();
    await page.getByText('Thank you for rating this lesson!').waitFor();
  }
  await until(() => findPosts('/course/rate').length === 3);
  // The arrow key selects other ratings on its way to the last one. These must not be sent.
  for (let times = 0; times < 3; times++) await page.keyboard.press('ArrowLeft');
  assert.equal(await page.getByRole('radio', { name: '2 of' }).isChecked(), true);
  await page.waitForTimeout(1300);
  assert.deepEqual(
    findPosts('/course/rate').map(({ path }) => path.split('/rate/')[1]),
    ['1001/501/4', '1001/501/3', '1001/501/5', '1001/501/2'],
  );
});

test('the finish slide offers the next step that the host app has set', async () => {
  const ways = {
    next_unit: ['Next unit', 'next_lesson'],
    unit_index: ['Unit index', 'unit_index'],
    none: ['More lessons', 'more_lessons'],
  };
  for (const [next, [label, action]] of Object.entries(ways)) {
    const page = await play(`bookmark=3&next=${next}`);
    await button(page, label).click();
    await page.getByText(`The lesson ended with: ${action}`, { exact: true }).waitFor();
  }
});

test('an achievement is shared in a new tab, with its complete text', async () => {
  const page = await play('bookmark=3');
  const [request] = await Promise.all([
    page.context().waitForEvent('request', (r) => r.url().includes('/intent/tweet')),
    page.context().waitForEvent('page'),
    page.getByRole('link', { name: 'Share on Twitter' }).click(),
  ]);
  const { searchParams } = new URL(request.url());
  assert.match(searchParams.get('text')!, /with Talkvane! #LearnEnglish$/);
});
