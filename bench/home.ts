import type { Browser, Page } from '@playwright/test';
import { PHONE } from '../e2e/browser';
import { compare, enterAsMaria, newPage, perLoad, type Pair } from './page';

const LOADS = 15;

/** Measures the time from a reload to the first lesson on the home, with a student signed in. */
export const compareHome = async (browser: Browser) => {
  const page = await newPage(browser, PHONE);
  await enterAsMaria(page);
  const control = await newPage(browser, PHONE);
  await control.goto('http://bench.localhost:4700/');

  const untilText = async (of: Page, text: string) => {
    await of.reload({ waitUntil: 'commit' });
    const shownAt = await of.waitForFunction(
      (wanted) => document.body?.innerText.includes(wanted) && performance.now(),
      text,
    );
    return (await shownAt.jsonValue()) as number;
  };
  const hello = await control.locator('[data-testid=hello]').innerText();
  const card = 'My week';
  await page.getByText(card).first().waitFor();
  const loads = await perLoad(LOADS, async (): Promise<Pair> => [
    await untilText(page, card),
    await untilText(control, hello),
  ]);
  compare('Time to the first lesson on the home', 'ms', loads, 2);
  await page.context().close();
  await control.context().close();
};
