import { useEffect } from 'react';
import { navigationRef } from './navigationRef';

/** Where the keyboard was on each page, by the key of its route. */
const places = new Map<string, HTMLElement>();

const isSeen = (element: Element) => element.getClientRects().length > 0;

const hasFocus = () => {
  const focused = document.activeElement;
  return !!focused && focused !== document.body && isSeen(focused);
};

const findTitle = () => {
  const title = [...document.querySelectorAll<HTMLElement>('h1')].find(isSeen);
  // It takes the focus only to be read out.
  if (title) Object.assign(title, { tabIndex: -1 }).style.outline = 'none';
  return title;
};

const LOOKS_EVERY_MS = 100;
const PATIENCE_MS = 10_000;

/**
 * A page that closes or is covered takes the keyboard with it. This leads it to the title of the next
 * page, or back to what had opened the one that closed.
 */
export const usePageFocus = () => {
  useEffect(() => {
    const pageKey = () => navigationRef.getCurrentRoute()?.key ?? '';
    let page = pageKey();
    const remember = ({ target }: FocusEvent) => {
      if (target instanceof HTMLElement) places.set(pageKey(), target);
    };
    const lead = (patienceMs: number) => {
      if (hasFocus() || pageKey() !== page || patienceMs < 0) return;
      const place = places.get(page);
      const goal = place && isSeen(place) ? place : findTitle();
      if (goal) goal.focus({ preventScroll: true });
      // The title may come with the page's code.
      else setTimeout(lead, LOOKS_EVERY_MS, patienceMs - LOOKS_EVERY_MS);
    };
    const follow = () => {
      if (page === pageKey()) return;
      page = pageKey();
      for (const [key, place] of places) if (!place.isConnected) places.delete(key);
      lead(PATIENCE_MS);
    };
    document.addEventListener('focusin', remember);
    const unsubscribe = navigationRef.addListener('state', follow);
    return () => {
      document.removeEventListener('focusin', remember);
      unsubscribe();
    };
  }, []);
};
