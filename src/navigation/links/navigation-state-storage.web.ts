import { findFocusedRoute, type InitialState } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { restorableState } from './restorable-state';

type Entry = { key: string; index: number };
type EntryChangeEvent = Event & { navigationType: string; from: Entry };
type NavigationApi = EventTarget & { currentEntry: Entry };

/**
 * The browser's Navigation API. Older browsers don't have it, so they only restore a screen after a reload.
 */
const navigationApi = (globalThis as { navigation?: NavigationApi }).navigation;

const keyOf = (personId: number) => `place/${personId}/${history.state?.id}`;

/** The navigation state that was saved for the current history entry before a reload. */
export const savedNavigationState = (personId: number): InitialState | undefined => {
  try {
    return JSON.parse(sessionStorage.getItem(keyOf(personId)) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
};

const saveNavigationState = (personId: number) => {
  const state = navigationRef.current?.getRootState();
  const saved = state && restorableState(state);
  try {
    if (saved) sessionStorage.setItem(keyOf(personId), JSON.stringify(saved));
  } catch {
    // The storage is full or blocked. A reload then opens the nearest screen that has a link.
  }
};

/**
 * Saves the navigation state of each history entry, so that a reload, and the Back button after it, restore
 * the screens. Must be called before the navigation container adds its listeners.
 */
export const persistNavigationState = (personId: number | undefined) => {
  if (!personId) {
    try {
      sessionStorage.clear();
    } catch {
      // The storage is blocked, so there is nothing to clear.
    }
    return;
  }
  if (!navigationApi) {
    const save = () => saveNavigationState(personId);
    window.addEventListener('pagehide', save);
    return () => window.removeEventListener('pagehide', save);
  }
  /** The history entries that the navigation container knows, which are those since the page was loaded. */
  const knownEntries = new Set<string>();
  let isBack = false;
  let isChangingUrl = false;

  const onEntryChange = (event: Event) => {
    const { navigationType, from } = event as EntryChangeEvent;
    isBack = navigationApi.currentEntry.index < from.index;
    // Saves nothing yet after Back or Forward. The container navigates next, and then replaces the history
    // entry, which triggers this listener again.
    if (navigationType === 'traverse' || isChangingUrl) return;
    knownEntries.add(navigationApi.currentEntry.key);
    saveNavigationState(personId);
  };
  const onPopState = (event: Event) => {
    if (knownEntries.has(navigationApi.currentEntry.key)) return;
    const saved = savedNavigationState(personId);
    const { key } = (saved && findFocusedRoute(saved)) ?? {};
    const isSameScreen = !!key && key === navigationRef.current?.getCurrentRoute()?.key;
    if (isSameScreen || (isBack && !saved)) {
      event.stopImmediatePropagation();
      // Skips this history entry, because it would show the same screen again.
      if (isBack) history.back();
      return;
    }
    // Gives this history entry another URL. With the same URL, the container would mistake it for the open
    // page.
    knownEntries.clear();
    isChangingUrl = true;
    history.replaceState(history.state, '', `${location.pathname}?earlier`);
    isChangingUrl = false;
  };
  navigationApi.addEventListener('currententrychange', onEntryChange);
  window.addEventListener('popstate', onPopState, { capture: true });
  return () => {
    navigationApi.removeEventListener('currententrychange', onEntryChange);
    window.removeEventListener('popstate', onPopState, { capture: true });
  };
};
