import {
  findClosestFocusable,
  findReplacement,
  hasFocus,
  isVisible,
  keepFocus,
  moveFocusTo,
} from '@talkvane/components';
import { useEffect } from 'react';
import { navigationRef } from './navigationRef';
import { findTitle, windowTitle } from './window-title.web';

/** The element that last had the focus on each page, by the route's key. */
const lastFocused = new Map<string, HTMLElement>();
/**
 * Whether the student has focused an element. Until then, the focus isn't moved, so that screen readers read
 * the first page from its top.
 */
let hasHadFocus = false;

const pageKey = () => navigationRef.getCurrentRoute()?.key ?? '';

const rememberFocus = ({ target }: FocusEvent) => {
  hasHadFocus = true;
  if (target instanceof HTMLElement) lastFocused.set(pageKey(), target);
};

/** Scrolls to an element that the Tab key has focused, because browsers may leave it half hidden. */
const scrollToFocused = ({ key, target }: KeyboardEvent) => {
  if (key === 'Tab') (target as Element).scrollIntoView({ block: 'nearest', inline: 'nearest' });
};

/**
 * How long to wait before the focus moves. In this time, late content renders, and a lesson focuses its
 * slide.
 */
const SETTLE_MS = 200;

/**
 * Moves the keyboard focus when a page opens or closes, or when the focused element disappears. The focus
 * goes to the new page's title, to the element that opened the closed page, or to newly added content.
 */
export const usePageFocus = () => {
  useEffect(() => {
    let page: string;
    const restoreFocus: Parameters<typeof keepFocus>[2] = (lost) => {
      const title = findTitle();
      // Updates the browser tab's title after each change of the page, because the page's own title may load
      // late.
      if (title) document.title = windowTitle(navigationRef.getCurrentOptions());
      const key = pageKey();
      if (!hasHadFocus || hasFocus()) {
        page = key;
        return;
      }
      const lastElement = lastFocused.get(key);
      const target =
        page !== key
          ? lastElement && isVisible(lastElement)
            ? lastElement
            : title
          : lost &&
            !lost.isDisabled &&
            (findReplacement(lost, title) ?? findClosestFocusable(lost, title));
      if (!target) return;
      page = key;
      moveFocusTo(target);
    };
    const handleNavigation = () => {
      for (const [key, element] of lastFocused) if (!element.isConnected) lastFocused.delete(key);
      restoreFocus();
    };
    handleNavigation();
    document.addEventListener('focusin', rememberFocus);
    document.addEventListener('keyup', scrollToFocused);
    const stopKeepingFocus = keepFocus(document.body, pageKey, restoreFocus, SETTLE_MS);
    const unsubscribe = navigationRef.addListener('state', handleNavigation);
    return () => {
      document.removeEventListener('focusin', rememberFocus);
      document.removeEventListener('keyup', scrollToFocused);
      stopKeepingFocus();
      unsubscribe();
    };
  }, []);
};
