import { NavigationContext } from '@react-navigation/native';
import { useLatest } from '@talkvane/utils';
import { useContext, useLayoutEffect } from 'react';

/** What browsers tell of a step through their history, before they take it. */
type Step = Event & {
  navigationType: string;
  userInitiated: boolean;
  destination: { key: string; index: number };
};
type Steps = EventTarget & { canGoBack: boolean; currentEntry: { key: string; index: number } };

const steps = (globalThis as { navigation?: Steps }).navigation;

/** How the open windows close, the one in front last. Those of a covered page keep their places. */
const opened: { close: () => void; isInFront: () => boolean }[] = [];

/** An entry that repeats the app's first page, so that the way back from there can be held. */
let threshold = '';

const layThreshold = () => {
  if (!steps || steps.canGoBack) return;
  threshold = steps.currentEntry.key;
  history.pushState(history.state, '');
};

const follow = (event: Event) => {
  const { navigationType, userInitiated, destination, cancelable } = event as Step;
  const isBack = destination.index < steps!.currentEntry.index;
  if (navigationType !== 'traverse' || !userInitiated || !isBack) return;
  const close = opened.findLast(({ isInFront }) => isInFront())?.close;
  const isOnThreshold = destination.key === threshold;
  if (close && (cancelable || isOnThreshold)) {
    event.preventDefault();
    // What closes a window may lead back itself, and until this step is off, browsers count from its end.
    setTimeout(close);
  } else if (isOnThreshold) {
    // There is nothing to see on it.
    window.addEventListener('popstate', () => history.back(), { once: true });
  }
};
steps?.addEventListener('navigate', follow);

/** The browser's way back closes what lies above the page before it leaves the page. */
export const useBrowserBack = (isOpen: boolean, close?: () => void) => {
  const latest = useLatest(close);
  const navigation = useContext(NavigationContext);
  // At once, as what closes a window may also lead back.
  useLayoutEffect(() => {
    if (!isOpen) return;
    const own = {
      close: () => latest.current?.(),
      isInFront: () => navigation?.isFocused() !== false,
    };
    layThreshold();
    opened.push(own);
    return () => void opened.splice(opened.indexOf(own), 1);
  }, [isOpen, latest, navigation]);
};
