import type { Browser, Page } from '@playwright/test';
import { PHONE } from '../e2e/browser';
import type { School } from '../school/school';
import { compare, newPage, signInAsMaria } from './page';

const LESSONS = 50;

/**
 * Each round visits all screens, which would take a student about two minutes. So all rounds simulate an hour
 * of use.
 */
const ROUNDS = 30;
const FIRST_ROUNDS = 3;

/** Signs in. `getHeapBytes` returns the memory that the page uses. */
const signIn = async (browser: Browser) => {
  const page = await newPage(browser, PHONE);
  const session = await page.context().newCDPSession(page);
  await signInAsMaria(page);
  const getHeapBytes = async () => {
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize;
  };
  return { page, getHeapBytes };
};

/** Opens every tab, a lesson, the chat and the unit index. */
const visitScreens = async (page: Page) => {
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  for (const name of ['Profile', 'Leagues', 'Tools', 'Progress', 'Home']) {
    await tab(name).click();
    await page.waitForTimeout(300);
  }
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const goBack = () => page.goBack();
  const leaveChat = async () => {
    await button('Go back').click();
    await button('Leave').click();
  };
  for (const [opener, content, close] of [
    [button(/Part 3/), page.getByText(/^\d \/ 3$/), goBack],
    [button('Chat with Zorlan'), page.getByPlaceholder('Write in English'), leaveChat],
    [page.getByText('See all units'), button(/^Level 2/), goBack],
  ] as const) {
    await opener.filter({ visible: true }).first().click();
    await content.filter({ visible: true }).first().waitFor();
    await close();
    await tab('Home').waitFor();
  }
};

/** Compares the page's memory after an hour of use with that after the first minutes. */
export const compareAnHour = async (browser: Browser, school: School) => {
  school.db.prod.lessonOverrides.set(2023, '12/1');
  const { page, getHeapBytes } = await signIn(browser);
  let atFirst = 0;
  for (let round = 1; round <= ROUNDS; round++) {
    await visitScreens(page);
    if (round === FIRST_ROUNDS) atFirst = await getHeapBytes();
  }
  const label = 'Memory after an hour of use against six minutes';
  compare(label, 'bytes', [[await getHeapBytes(), atFirst]], 1.2);
  await page.context().close();
};

/** Compares the page's memory after opening and closing 50 lessons with that after 5. */
export const compareMemory = async (browser: Browser, school: School) => {
  school.db.prod.lessonOverrides.set(2023, '12/1');
  const { page, getHeapBytes } = await signIn(browser);
  let afterFive = 0;
  for (let played = 1; played <= LESSONS; played++) {
    await page.getByRole('button', { name: /Part 3/ }).click();
    await page.getByText(/^\d \/ 3$/).waitFor();
    await page.goBack();
    await page.getByRole('tab').first().waitFor();
    if (played === 5) afterFive = await getHeapBytes();
  }
  compare('Memory after 50 lessons against 5', 'bytes', [[await getHeapBytes(), afterFive]], 1.1);
  await page.context().close();
};
