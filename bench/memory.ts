import type { Browser } from 'playwright-core';
import { PASSWORD, PHONE } from '../e2e/harness';
import type { School } from '../school/school';
import { compare, newPage } from './page';

const LESSONS = 50;

/** What 50 lessons, opened and left one after another, leave behind in the page. */
export const compareMemory = async (browser: Browser, school: School) => {
  school.world.prod.contents.set(2023, '12/1');
  const page = await newPage(browser, PHONE);
  const session = await page.context().newCDPSession(page);
  await page.goto('http://localhost:4700/');
  await page.getByLabel('Email').fill('maria');
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await page.getByRole('button', { name: 'Log in' }).click();

  const heldBytes = async () => {
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize;
  };
  let afterFive = 0;
  for (let played = 1; played <= LESSONS; played++) {
    await page.getByRole('button', { name: /Part 3/ }).click();
    await page.getByText(/^\d \/ 3$/).waitFor();
    await page.goBack();
    await page.getByRole('tab').first().waitFor();
    if (played === 5) afterFive = await heldBytes();
  }
  compare('Memory after 50 lessons against 5', 'bytes', await heldBytes(), afterFive, 1.1);
  await page.context().close();
};
