import assert from 'node:assert/strict';
import type { BrowserContextOptions, Page } from '@playwright/test';
import { classFeedbackTexts } from '../school/seed/teacher-feedback';
import { advanceTime, button, DESKTOP, PASSWORD, startSchool, test } from './harness';

const { school, open } = startSchool();
const MINUTE = 60_000;

const openAt = async (time: number, options?: BrowserContextOptions) => {
  const page = await open('/', options);
  await page.clock.install({ time });
  await page.reload();
  return page;
};
/** Signs in 2.5 minutes before the sign-up for the next classes opens. */
const openHome = async (clockErrorMs: number, options?: BrowserContextOptions) => {
  const now = Date.parse('2026-05-04T15:47:30Z');
  school.clockOffset = now - Date.now();
  const page = await openAt(now + clockErrorMs, options);
  await page.getByLabel('Email').fill('maria');
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await button(page, 'Log in').click();
  await page.getByText('Live classes', { exact: true }).waitFor();
  return page;
};
const tab = (page: Page, name: RegExp) => page.getByRole('tab', { name });
const countRequests = (method: string, path: string) =>
  school.requests.filter((one) => one.method === method && one.path.includes(path)).length;

const joinClass = async (page: Page) => {
  const [meeting] = await Promise.all([
    page.waitForEvent('popup'),
    // Presses the last button of this name, because a notification with the same button may cover the home.
    button(page, 'Join the class').last().click(),
  ]);
  await meeting.getByText('Maria Lopez').waitFor();
  await meeting.close();
};

/** Returns the teacher's newest feedback, which is the first in the school's data. */
const feedbackText = () =>
  school.db.prod.feedbackRequests.find(({ studentId }) => studentId === 1001)!.response!.text;

test("a student waits for a group class, joins it and reads the teacher's feedback", async () => {
  // Simulates a device whose clock is an hour ahead.
  const page = await openHome(60 * MINUTE);
  await page.getByText('Next sign-up opens in').first().waitFor();
  await advanceTime(page, school, 3 * MINUTE);
  // The first "Sign up" button is for the private class, the second for the group class.
  await button(page, 'Sign up').nth(1).click();
  await button(page, 'Confirm').dblclick();
  await page.getByText("We're finding your teacher.").waitFor();
  assert.equal(countRequests('POST', '/requestliveclasses/'), 1);

  // The notification about the waiting teacher arrives without a refresh, and leads into the class.
  await advanceTime(page, school, MINUTE);
  await button(page, 'Join the class').waitFor();
  await tab(page, /^Notifications, unread: 8/).click();
  await button(page, /Your live class is ready/).click();
  await joinClass(page);
  await button(page, /Your live class is ready/).waitFor({ state: 'detached' });
  await tab(page, /^Home/).click();
  await button(page, 'Rejoin the class').waitFor();

  await advanceTime(page, school, 16 * MINUTE);
  await page.getByText('1 / 5', { exact: true }).waitFor();
  // The class has earned points for the leaderboard.
  await page.getByText('370', { exact: true }).waitFor();
  await tab(page, /^Notifications/).click();
  await button(page, /Your teacher has written to you/).click();
  assert(classFeedbackTexts.includes(feedbackText()));
  await page.getByText(feedbackText()).waitFor();
  await button(page, 'Close').first().click();

  await button(page, /How was your class\?.*Have you ever/).click();
  await page.getByText("You've just earned:").waitFor();
  await button(page, 'Go back').last().click();
  await page.getByText('Class: Have you ever …?').waitFor();
  await page.getByRole('radio', { name: 'I liked it' }).click();
  await button(page, 'Send').dblclick();
  await page.getByText('Thank you!').waitFor();
  assert.equal(countRequests('POST', '/survey/answers/'), 1);
  await button(page, 'Close').first().click();
  await button(page, /How was your class\?.*Have you ever/).waitFor({ state: 'detached' });
});

test('a student chooses a topic, takes its first private class and reads the feedback', async () => {
  school.db.prod.privateClasses.selectedTracks.delete(1001);
  let page = await openHome(0, { viewport: DESKTOP });
  await button(page, 'Choose your topic').click();
  await button(page, /Travel talk/).click();
  await button(page, 'Choose this topic').dblclick();
  await page.getByText('Go to my classes').click();
  await button(page, /^Lessons 0 \/ 4/i).waitFor();

  await advanceTime(page, school, 3 * MINUTE);
  await button(page, 'Sign up').first().click();
  await page.getByText('Ask for directions').click();
  await button(page, 'Request class').dblclick();
  await page.getByText("We're finding your teacher.").first().waitFor();
  assert.equal(countRequests('POST', '/requestliveclasses/'), 1);

  // Meanwhile, the student has traveled to another time zone, and restarts the app.
  const storageState = await page.context().storageState();
  await page.close();
  school.clockOffset += MINUTE;
  page = await openAt(school.now(), {
    viewport: DESKTOP,
    timezoneId: 'Asia/Tokyo',
    storageState,
  });
  await joinClass(page);
  await button(page, 'Rejoin the class').waitFor();

  // The device sleeps overnight.
  const night = 9 * 60 * MINUTE;
  school.clockOffset += night;
  await page.clock.fastForward(night);
  await button(page, /^Lessons 1 \/ 4/i).click();
  await button(page, 'Feedback').click();
  await page.getByText(feedbackText()).waitFor();
  await button(page, 'Close').last().click();
  await button(page, 'Close').last().click();

  await tab(page, /^Notifications/).click();
  await button(page, /Your teacher has written to you.*Ask for directions/).click();
  await page.getByText(feedbackText()).waitFor();
});
