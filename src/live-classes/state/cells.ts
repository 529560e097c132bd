import { atom } from 'jotai';
import type { LiveClassState } from './live-class-reducer';

/**
 * Whole seconds to the opening of the sign-up or, while it is open, to its close. A cell of its own,
 * so that each second draws nothing but the countdowns.
 */
export const liveClassCountdownAtom = atom(0);

// What screens outside the home know of its live classes. Both keep their last value.
export const liveClassesStateAtom = atom<{ state: LiveClassState } | null>(null);
export const liveClassesDispatchAtom = atom<{
  /** Resolves to nothing when it fails. */
  fetchLiveClasses: (withNext: boolean) => Promise<unknown>;
  /** Rejects when the class isn't known, or its reminder can't be taken away. */
  joinLiveClass: (liveClassId: number) => Promise<unknown>;
  rejoinLiveClass: (liveClassId: number) => Promise<unknown>;
} | null>(null);

/** True while the student's pull on the home loads things again. */
export const homeScreenRefreshAtom = atom(false);
