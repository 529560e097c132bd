import type { Page } from '@playwright/test';

/** React's internal record of a mounted component. */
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

/** Adds `window.fibers` to the page, which returns all fibers of the app, or the fiber of an element. */
export const exposeFibers = (page: Page) =>
  page.evaluate(() => {
    const find = (element: Element, kind: string) =>
      Object.entries(element).find(([name]) => name.startsWith(kind))?.[1] as Fiber | undefined;
    const all = () => {
      const root = find(document.getElementById('root')!, '__reactContainer$');
      if (!root)
        throw new Error('React has no __reactContainer$ any more: see e2e/react-fibers.ts');
      const found = [root];
      for (const { child, sibling } of found)
        found.push(...[child, sibling].filter((one) => !!one));
      return found;
    };
    const of = (element: Element) => find(element, '__reactFiber$');
    window.fibers = { all, of };
  });
