import type { Browser } from '@playwright/test';
import { PHONE } from '../e2e/browser';
import type { School } from '../school/school';
import { compare, newPage, repeat, signInAsMaria, trackCpuTime, type Pair } from './page';

/** Scrolls down and up in a list of this many notifications, and returns the CPU time. */
const measureScrolling = async (browser: Browser, school: School, size: number) => {
  const notifications = Array.from({ length: size }, (_, index) => ({
    id: size - index,
    type: 'GenericNotification',
    title: `News ${size - index}`,
    notification: '<p>More evening classes from Monday on.</p>',
    createdDate: '2026-01-05T10:00:00',
    readDate: '2026-01-05T11:00:00',
    deleteFlag: false,
  }));
  school.plan({
    service: 'webapp',
    path: '/lp2-kravel-webapp/notifications/1001/*',
    method: 'GET',
    status: 200,
    body: {
      notifications: ['notifications', notifications],
      pages: 1,
      notiCnt: size,
      unreadCnt: 0,
    },
    times: 99,
  });
  const page = await newPage(browser, PHONE);
  const getCpuMs = await trackCpuTime(page);
  await signInAsMaria(page);
  await page.getByRole('tab', { name: /^Notifications/ }).click();
  await page.getByText(`News ${size}`, { exact: true }).waitFor();
  await page.waitForTimeout(5000);
  await page.mouse.move(200, 500);
  const before = await getCpuMs();
  for (const pixels of [300, 300, 300, -300, -300, -300, 300, 300, 300, -300, -300, -300]) {
    await page.mouse.wheel(0, pixels);
    await page.waitForTimeout(300);
  }
  const ms = (await getCpuMs()) - before;
  await page.context().close();
  school.planned.length = 0;
  return ms;
};

/**
 * Compares a long list with a short one. Both have more rows than are rendered at once, so scrolling renders
 * new rows in both.
 */
export const compareNotifications = async (browser: Browser, school: School) => {
  const runs = await repeat(5, async () => ({
    long: await measureScrolling(browser, school, 2000),
    short: await measureScrolling(browser, school, 200),
  }));
  const pairs = runs.map(({ long, short }): Pair => [long, short]);
  compare('Scrolling 2000 notifications against 200', 'ms of CPU time', pairs, 1.5);
};
