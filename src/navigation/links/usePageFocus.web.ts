import { findBeside, findNews, hasFocus, isSeen, keepFocus, leadTo } from '@talkvane/components';
import { useEffect } from 'react';
import { navigationRef } from './navigationRef';
import { findTitle, windowTitle } from './window-title.web';

/** Where the keyboard was on each page, by the key of its route. */
const places = new Map<string, HTMLElement>();
/** A page that nobody has touched yet is read from its top. */
let isInUse = false;

const pageKey = () => navigationRef.getCurrentRoute()?.key ?? '';

const remember = ({ target }: FocusEvent) => {
  isInUse = true;
  if (target instanceof HTMLElement) places.set(pageKey(), target);
};

/** Browsers leave a card that the Tab key comes to half out of sight. */
const showStop = ({ key, target }: KeyboardEvent) => {
  if (key === 'Tab') (target as Element).scrollIntoView({ block: 'nearest', inline: 'nearest' });
};

/** What comes in steps is there by then, and a lesson has led the keyboard to its slide. */
const REST_MS = 200;

/**
 * A page that closes or is covered takes the keyboard with it. This leads it to the title of the next
 * page, or back to what had opened the one that closed, and within a page to what a press brought.
 */
export const usePageFocus = () => {
  useEffect(() => {
    let page: string;
    const settle: Parameters<typeof keepFocus>[2] = (lost) => {
      const title = findTitle();
      // Both may come later than the page.
      if (title) document.title = windowTitle(navigationRef.getCurrentOptions());
      const key = pageKey();
      if (!isInUse || hasFocus()) {
        page = key;
        return;
      }
      const place = places.get(key);
      const goal =
        page !== key
          ? place && isSeen(place)
            ? place
            : title
          : lost && !lost.isDisabled && (findNews(lost, title) ?? findBeside(lost, title));
      if (!goal) return;
      page = key;
      leadTo(goal);
    };
    const follow = () => {
      for (const [key, place] of places) if (!place.isConnected) places.delete(key);
      settle();
    };
    follow();
    document.addEventListener('focusin', remember);
    document.addEventListener('keyup', showStop);
    const stopKeeping = keepFocus(document.body, pageKey, settle, REST_MS);
    const unsubscribe = navigationRef.addListener('state', follow);
    return () => {
      document.removeEventListener('focusin', remember);
      document.removeEventListener('keyup', showStop);
      stopKeeping();
      unsubscribe();
    };
  }, []);
};
