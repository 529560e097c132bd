import type {
  Browser,
  BrowserContext,
  BrowserContextOptions,
  BrowserType,
  Page,
} from 'playwright-core';

/**
 * All that the scenarios take from inside other programs, where no public way serves. When one of
 * these fails after an upgrade, look for the new name in that program's source, or go back to the
 * version before: Playwright's stands exactly in package.json.
 */
const demand = <Part>(part: Part | undefined, name: string) => {
  if (part) return part;
  throw new Error(`This version has no ${name} any more: see e2e/insides.ts`);
};

type Outer = { _connection?: { toImpl?: (outer: object) => unknown } };

/** Playwright's inner object behind one that it hands out. */
const innerOf = <Inner>(outer: object) => {
  const connection = (outer as Outer)._connection;
  demand(connection?.toImpl, '_connection.toImpl of Playwright');
  return connection!.toImpl!(outer) as Inner;
};

/** The switches with which Playwright starts Chromium. */
export const usualSwitches = (chromium: BrowserType) =>
  innerOf<{ _innerDefaultArgs: (options: object) => string[] }>(chromium)._innerDefaultArgs({});

type ReusingBrowser = Browser & {
  _newContextForReuse?: (options: BrowserContextOptions) => Promise<BrowserContext>;
  _disconnectFromReusedContext?: (reason: string) => Promise<void>;
};

/**
 * What Playwright's own runner uses to empty a context for the next test: storage,
 * routes, scripts and clock. The page's process stays, with the app's code compiled; a new one would
 * take most of a scenario's time.
 */
export const emptyContext = async (browser: ReusingBrowser, options: BrowserContextOptions) => {
  demand(browser._disconnectFromReusedContext, '_disconnectFromReusedContext of Playwright');
  demand(browser._newContextForReuse, '_newContextForReuse of Playwright');
  await browser._disconnectFromReusedContext!('The scenario is over');
  const context = await browser._newContextForReuse!(options);
  // The app's code stays, as on a device that has opened it before.
  innerOf<{ clearCache: () => Promise<void> }>(context).clearCache = async () => {};
  return context;
};

/** What React keeps of a component that is on the page. */
export type Fiber = {
  type: unknown;
  tag?: number;
  updateQueue?: { events?: unknown[] | null } | null;
  memoizedProps?: Record<string, unknown>;
  memoizedState?: unknown;
  return?: Fiber;
  child?: Fiber;
  sibling?: Fiber;
};
declare global {
  interface Window {
    fibers: { all: () => Fiber[]; of: (element: Element) => Fiber | undefined };
  }
}

/** Gives the page's scripts `fibers`: those of the whole app, and the one that drew an element. */
export const showFibers = (page: Page) =>
  page.evaluate(() => {
    const find = (element: Element, kind: string) =>
      Object.entries(element).find(([name]) => name.startsWith(kind))?.[1] as Fiber | undefined;
    const all = () => {
      const root = find(document.getElementById('root')!, '__reactContainer$');
      if (!root) throw new Error('React has no __reactContainer$ any more: see e2e/insides.ts');
      const found = [root];
      for (const { child, sibling } of found)
        found.push(...[child, sibling].filter((one) => !!one));
      return found;
    };
    const of = (element: Element) => find(element, '__reactFiber$');
    window.fibers = { all, of };
  });

/**
 * Components whose effect events keep their first state for ever. React 19.2 forgets to renew them where
 * `memo` holds the component itself; with a component of its own in between they are.
 */
export const frozenComponents = async (page: Page) => {
  await showFibers(page);
  return page.evaluate(() => {
    const SIMPLE_MEMO = 15;
    return window.fibers
      .all()
      .filter(({ tag, updateQueue }) => tag === SIMPLE_MEMO && updateQueue?.events?.length)
      .map(({ type }) => `has effect events directly within memo: ${String(type).slice(0, 200)}`);
  });
};
