import { NavigationContext } from '@react-navigation/native';
import { useLatest } from '@talkvane/utils';
import { useContext, useLayoutEffect } from 'react';

/** The event with which browsers announce a step through their history, before they take it. */
type NavigateEvent = Event & {
  navigationType: string;
  userInitiated: boolean;
  destination: { key: string; index: number };
};
type NavigationApi = EventTarget & {
  canGoBack: boolean;
  currentEntry: { key: string; index: number };
};

const navigationApi = (globalThis as { navigation?: NavigationApi }).navigation;

/** All open modals, the front one last. Those of a covered screen stay in the list. */
const openModals: { close: () => void; isFocused: () => boolean }[] = [];

/**
 * The key of an extra history entry before the app's first page. Without an earlier entry, Back on the first
 * page would leave the app and couldn't be intercepted.
 */
let extraEntryKey = '';

const addExtraEntry = () => {
  if (!navigationApi || navigationApi.canGoBack) return;
  extraEntryKey = navigationApi.currentEntry.key;
  history.pushState(history.state, '');
};

const handleNavigate = (event: Event) => {
  const { navigationType, userInitiated, destination, cancelable } = event as NavigateEvent;
  const isBack = destination.index < navigationApi!.currentEntry.index;
  if (navigationType !== 'traverse' || !userInitiated || !isBack) return;
  const close = openModals.findLast(({ isFocused }) => isFocused())?.close;
  const isExtraEntry = destination.key === extraEntryKey;
  if (close && (cancelable || isExtraEntry)) {
    event.preventDefault();
    // Deferred until the browser has canceled this step back. Otherwise, a `history.back()` in `close` would
    // go back one page too far.
    setTimeout(close);
  } else if (isExtraEntry) {
    // Skips the extra entry, because it only repeats the first page.
    window.addEventListener('popstate', () => history.back(), { once: true });
  }
};
navigationApi?.addEventListener('navigate', handleNavigate);

/** Makes the browser's Back button close an open modal instead of leaving the page. */
export const useBrowserBack = (isOpen: boolean, close?: () => void) => {
  const latest = useLatest(close);
  const navigation = useContext(NavigationContext);
  // A layout effect, so that a modal leaves the list at once: the code that closes it may also navigate back.
  useLayoutEffect(() => {
    if (!isOpen) return;
    const modal = {
      close: () => latest.current?.(),
      isFocused: () => navigation?.isFocused() !== false,
    };
    addExtraEntry();
    openModals.push(modal);
    return () => void openModals.splice(openModals.indexOf(modal), 1);
  }, [isOpen, latest, navigation]);
};
