import type { Browser, Page } from '@playwright/test';
import { PASSWORD, type PHONE } from '../e2e/browser';
import { countRenderedComponents } from './rendered';

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1];
export const repeat = async <T>(times: number, measure: () => Promise<T>) => {
  const results: T[] = [];
  for (let i = 0; i < times; i++) results.push(await measure());
  return results;
};

/** Two measurements to compare, taken right after each other. */
export type Pair = [ours: number, other: number];

/** Prints a value, and makes the benchmark fail if the value is too high. */
const report = (label: string, value: string, isOk: boolean) => {
  if (!isOk) process.exitCode = 1;
  console.log(`${label}: ${value} ${isOk ? 'ok' : 'TOO MUCH'}`);
};

/** Compares a value with its maximum. Only for values that are the same in every run. */
export const checkLimit = (label: string, value: number, maximum: number) =>
  report(label, `${value} (at most ${maximum})`, value <= maximum);

/**
 * Compares the first value of each pair with the second one. The benchmark fails if the median of the ratios
 * is above `limit`. A busy moment of the machine hardly changes a ratio, because it affects both values.
 */
export const compare = (label: string, unit: string, pairs: Pair[], limit: number) => {
  const ratio = median(pairs.map(([ours, other]) => ours / other));
  const [ours, other] = [0, 1].map((of) => Math.round(median(pairs.map((pair) => pair[of]))));
  const value = `${ratio.toFixed(2)} (${ours} to ${other} ${unit}; at most ${limit})`;
  report(label, value, ratio <= limit);
};

export const newPage = async (browser: Browser, viewport: typeof PHONE) => {
  const context = await browser.newContext({ viewport, locale: 'en-US' });
  const page = await context.newPage();
  // Defines `__name` in the page, because tsx adds calls of it to the functions that Playwright runs there.
  await page.addInitScript('globalThis.__name = (named) => named');
  return page;
};

export const signInAsMaria = async (page: Page) => {
  await page.goto('http://localhost:4700/');
  await page.getByLabel('Email').fill('maria');
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await page.getByRole('button', { name: 'Log in' }).click();
};

export const getRenderCount = (page: Page) =>
  page.evaluate(
    () =>
      (window as unknown as { counter: { renderedComponents: number } }).counter.renderedComponents,
  );

export const LETTERS = 20;
/** Types slowly enough that each letter renders before the next one. */
export const typeSlowly = (page: Page) => page.keyboard.type('e'.repeat(LETTERS), { delay: 150 });

/**
 * Returns a function that returns the page's total CPU time so far. Unlike elapsed time, CPU time doesn't
 * depend on how busy the machine is.
 */
export const trackCpuTime = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
  };
};

/**
 * Opens a page that counts rendered components and CPU time. `getTotals` returns the totals since the page was
 * opened. `getCost` measures an action, and divides the result by `times`.
 */
export const newMeasuredPage = async (browser: Browser, viewport: typeof PHONE) => {
  const page = await newPage(browser, viewport);
  await page.addInitScript(countRenderedComponents);
  const getCpuMs = await trackCpuTime(page);
  const getTotals = async () => ({ components: await getRenderCount(page), ms: await getCpuMs() });
  const getCost = async (action: () => Promise<unknown>, times = 1) => {
    const before = await getTotals();
    await action();
    const after = await getTotals();
    return {
      components: (after.components - before.components) / times,
      ms: (after.ms - before.ms) / times,
    };
  };
  return { page, getTotals, getCost };
};
