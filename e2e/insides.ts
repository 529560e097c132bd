import type { Page } from '@playwright/test';

/** What React keeps of a component that is on the page. */
export type Fiber = {
  type: unknown;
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
