import assert from 'node:assert/strict';
import { examQuestions } from '../school/seed/exam-questions';
import { answerExam } from './exam-answers';
import { allowClipboard, button, DESKTOP, PASSWORD, startSchool, test } from './harness';

const { school, open } = startSchool();

test('a business student books a coach, finishes the level and shares the certificate', async () => {
  // Leaves only the last unit's quiz to do, and makes it short.
  const omar = school.db.prod.students.find(({ username }) => username === 'omar')!;
  const quiz = [...omar.lessons.keys()].at(-1)!;
  omar.lessons.delete(quiz);
  school.db.prod.lessonOverrides.set(quiz, '12/1');

  // Opens the page in its final size, because clicks can miss an iframe after the window has grown.
  const page = await open('/', { viewport: DESKTOP, screen: DESKTOP });
  const context = page.context();
  await allowClipboard(page);
  await page.getByLabel('Email').fill('omar');
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await button(page, 'Log in').click();

  const frame = page.frameLocator('iframe');
  const openBooking = async () => {
    await button(page, 'Meet your coaches').click();
    await button(page, 'Book a session').click();
  };
  const leaveBooking = async () => {
    // A single press of Back has to leave the booking, even if the student has chosen a time in it.
    await page.goBack();
    await page.getByText('Time with your coach team').waitFor();
    await button(page, 'Go back').last().click();
  };
  await openBooking();
  await button(frame, '10:00').first().click();
  await frame.getByText('Your session is booked').waitFor();
  await leaveBooking();
  // On the day of the session, the booking page links to the meeting.
  await openBooking();
  const [meeting] = await Promise.all([
    page.waitForEvent('popup'),
    frame.getByRole('link', { name: 'Open the meeting' }).click(),
  ]);
  await meeting.getByText('Omar Haddad').waitFor();
  await meeting.close();
  await leaveBooking();

  await button(page, /Review Quiz 10/).click();
  await button(page, 'Continue').click();
  for (const step of [1, 2, 3]) {
    await button(page, `Check Step ${step}`).click();
    await button(page, 'Next').click();
  }
  await page.getByText('Read and listen.').waitFor();
  await button(page, 'Continue').click();
  await button(page, 'More lessons').click();

  await button(page, 'Take the level exam').click();
  await answerExam(page, examQuestions[3]);
  await frame.getByRole('link', { name: 'See my certificate' }).click();
  await page.getByRole('img', { name: 'Certificate of level 4' }).waitFor();

  await button(page, 'Copy link').click();
  await page.getByText('The link is copied.').waitFor();
  // Friends can open the link without an account.
  const link = new URL(await page.evaluate(() => navigator.clipboard.readText()));
  const friend = await open(link.pathname + link.search, {}, link.hostname);
  await friend.getByRole('img', { name: /Certificate/ }).waitFor();
  await friend.close();

  const [certificate] = await Promise.all([
    context.waitForEvent('page'),
    button(page, 'Download certificate').click(),
  ]);
  await certificate.getByText('Omar Haddad').waitFor();
  await certificate.close();

  // The rest of the app shows the new level.
  await button(page, 'Back').click();
  await page.getByText('Unit 1 of 10').waitFor();
  await page.getByRole('tab', { name: 'Progress' }).click();
  await page.getByRole('tab', { name: 'CERTIFICATES' }).click();
  await button(page, 'Share').nth(2).click();
  await page.getByRole('img', { name: 'Certificate of level 4' }).waitFor();
  assert.equal(omar.levelNum, 5);
});
