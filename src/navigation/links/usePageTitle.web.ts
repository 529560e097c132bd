import { useEffect } from 'react';
import { navigationRef } from './navigationRef';

/** Where the keyboard was on each page, by the key of its route. */
const places = new Map<string, HTMLElement>();
/** A page that nobody has touched yet is read from its top. */
let isInUse = false;

const isSeen = (element: Element) =>
  element.getClientRects().length > 0 && getComputedStyle(element).visibility === 'visible';

const hasFocus = () => {
  const focused = document.activeElement;
  return !!focused && focused !== document.body && isSeen(focused);
};

const findTitle = () => [...document.querySelectorAll<HTMLElement>('h1')].find(isSeen);

/** What the page is called in the browser's tabs; without a name of its own, what its title says. */
export const windowTitle = (options?: object) => {
  const title = findTitle();
  const given = options && 'title' in options && options.title;
  const name = given || title?.getAttribute('aria-label') || title?.textContent;
  return name && name !== 'Talkvane' ? `${name as string} · Talkvane` : 'Talkvane';
};

const leadTo = (goal: HTMLElement | undefined) => {
  // A title takes the focus only to be read out.
  if (goal?.matches('h1')) {
    goal.tabIndex = -1;
    Object.assign(goal.style, { outline: 'none', boxShadow: 'none' });
  }
  goal?.focus({ preventScroll: true });
};

const LOOKS_EVERY_MS = 200;
const PATIENCE_MS = 10_000;

/**
 * A page that closes or is covered takes the keyboard with it. This leads it to the title of the next
 * page, or back to what had opened the one that closed.
 */
export const usePageTitle = () => {
  useEffect(() => {
    const pageKey = () => navigationRef.getCurrentRoute()?.key ?? '';
    let page: string;
    const remember = ({ target }: FocusEvent) => {
      isInUse = true;
      if (target instanceof HTMLElement) places.set(pageKey(), target);
    };
    const settle = (patienceMs: number) => {
      if (page !== pageKey()) return;
      const place = places.get(page);
      const title = findTitle();
      if (isInUse && !hasFocus()) leadTo(place && isSeen(place) ? place : title);
      if (title) document.title = windowTitle(navigationRef.getCurrentOptions());
      // It may come with the page's code.
      else if (patienceMs > 0) setTimeout(settle, LOOKS_EVERY_MS, patienceMs - LOOKS_EVERY_MS);
    };
    const follow = () => {
      if (page === pageKey()) return;
      page = pageKey();
      for (const [key, place] of places) if (!place.isConnected) places.delete(key);
      settle(PATIENCE_MS);
    };
    follow();
    document.addEventListener('focusin', remember);
    const unsubscribe = navigationRef.addListener('state', follow);
    return () => {
      document.removeEventListener('focusin', remember);
      unsubscribe();
    };
  }, []);
};
