import { atom } from 'jotai';
import type { LiveClassState } from './live-class-reducer';

/**
 * Seconds until the sign-up opens or, while it is open, until it closes. A separate atom, so that only the
 * countdowns re-render each second.
 */
export const liveClassCountdownAtom = atom(0);

// The state and actions of the home's live classes, for other screens. They stay available when the home
// unmounts.
export const liveClassesStateAtom = atom<{ state: LiveClassState } | null>(null);
export const liveClassesDispatchAtom = atom<{
  /** Resolves to null if a request fails. */
  fetchLiveClasses: (withNext: boolean) => Promise<unknown>;
  /** Rejects if the class is unknown or its meeting can't be opened. */
  joinLiveClass: (liveClassId: number) => Promise<unknown>;
  rejoinLiveClass: (liveClassId: number) => Promise<unknown>;
} | null>(null);

/** True while the student refreshes the home. */
export const homeScreenRefreshAtom = atom(false);
