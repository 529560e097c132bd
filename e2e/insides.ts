import type { Page } from '@playwright/test';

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
