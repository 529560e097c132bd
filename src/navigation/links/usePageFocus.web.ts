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
/** False until the student has focused something, so that screen readers read the first page from its top. */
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
 * The delay before the focus moves. By then, late content has rendered, and a lesson has focused its slide.
 */
const SETTLE_MS = 200;

/**
 * Restores the keyboard focus when a page closes, when another page covers it, or when the focused element
 * disappears. The focus moves to the new page's title, back to the element that opened the closed page, or to
 * newly added content.
 */
export const usePageFocus = () => {
  useEffect(() => {
    let page: string;
    const restoreFocus: Parameters<typeof keepFocus>[2] = (lost) => {
      const title = findTitle();
      // Sets the title on every run, because the heading and the options may arrive after the page.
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
