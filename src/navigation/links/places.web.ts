import { findFocusedRoute, type InitialState } from '@react-navigation/native';
import { lastingState } from './lasting-state';
import { navigationRef } from './navigationRef';

type Entry = { key: string; index: number };
type Step = Event & { navigationType: string; from: Entry };
type Steps = EventTarget & { currentEntry: Entry };

/** Missing in older browsers, where only a reload finds the place again. */
const steps = (globalThis as { navigation?: Steps }).navigation;

const keyOf = (personId: number) => `place/${personId}/${history.state?.id}`;

/** Where the student was at this step of the tab's history before the page was loaded again. */
export const placeOf = (personId: number): InitialState | undefined => {
  try {
    return JSON.parse(sessionStorage.getItem(keyOf(personId)) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
};

const keepPlace = (personId: number) => {
  const state = navigationRef.current?.getRootState();
  const place = state && lastingState(state);
  try {
    if (place) sessionStorage.setItem(keyOf(personId), JSON.stringify(place));
  } catch {
    // Full, or not allowed: a reload then opens the nearest link.
  }
};

/**
 * Keeps the place of each step in the tab's history, so that a reload and the steps before it lead
 * there again. It has to begin before the navigation container listens.
 */
export const keepPlaces = (personId: number | undefined) => {
  if (!personId) {
    try {
      sessionStorage.clear();
    } catch {
      // There is nothing to forget.
    }
    return;
  }
  if (!steps) {
    const keep = () => keepPlace(personId);
    window.addEventListener('pagehide', keep);
    return () => window.removeEventListener('pagehide', keep);
  }
  /** The steps that the container knows: those since the page was loaded. */
  const known = new Set<string>();
  let isBack = false;
  let isLeading = false;

  const follow = (event: Event) => {
    const { navigationType, from } = event as Step;
    isBack = steps.currentEntry.index < from.index;
    // The container writes down each step of the browser's once it has followed it.
    if (navigationType === 'traverse' || isLeading) return;
    known.add(steps.currentEntry.key);
    keepPlace(personId);
  };
  const lead = (event: Event) => {
    if (known.has(steps.currentEntry.key)) return;
    const place = placeOf(personId);
    const { key } = (place && findFocusedRoute(place)) ?? {};
    const isHere = !!key && key === navigationRef.current?.getCurrentRoute()?.key;
    if (isHere || (isBack && !place)) {
      event.stopImmediatePropagation();
      // There is nothing new to see.
      if (isBack) history.back();
      return;
    }
    // The container takes an unknown step at the same address for the page that is open.
    known.clear();
    isLeading = true;
    history.replaceState(history.state, '', `${location.pathname}?earlier`);
    isLeading = false;
  };
  steps.addEventListener('currententrychange', follow);
  window.addEventListener('popstate', lead, { capture: true });
  return () => {
    steps.removeEventListener('currententrychange', follow);
    window.removeEventListener('popstate', lead, { capture: true });
  };
};
