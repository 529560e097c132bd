import type { Browser, Page } from 'playwright-core';
import { PASSWORD, type PHONE } from '../e2e/browser';

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1];
export const perLoad = async <T>(times: number, measure: () => Promise<T>) => {
  const results: T[] = [];
  for (let i = 0; i < times; i++) results.push(await measure());
  return results;
};

/** Tells how ours compares with what it is held against; too much makes the bench fail. */
export const compare = (what: string, unit: string, ours: number, other: number, limit: number) => {
  const ratio = ours / other;
  if (!(ratio <= limit)) process.exitCode = 1;
  const verdict = ratio <= limit ? 'ok' : 'TOO MUCH';
  console.log(
    `${what}: ${ratio.toFixed(2)} (${Math.round(ours)} to ${Math.round(other)} ${unit}; at most ${limit}) ${verdict}`,
  );
};

export const newPage = async (browser: Browser, viewport: typeof PHONE) => {
  const context = await browser.newContext({ viewport, locale: 'en-US' });
  const page = await context.newPage();
  // The runner wraps the functions that are sent to the page in calls of this.
  await page.addInitScript('globalThis.__name = (named) => named');
  return page;
};

export const enterAsMaria = async (page: Page) => {
  await page.goto('http://localhost:4700/');
  await page.getByLabel('Email').fill('maria');
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await page.getByRole('button', { name: 'Log in' }).click();
};

export const drawn = (page: Page) =>
  page.evaluate(
    () => (window as unknown as { counter: { drawnComponents: number } }).counter.drawnComponents,
  );

/** Tells how long the page has been at work since this was called. */
export const watchWork = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  return async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
  };
};
