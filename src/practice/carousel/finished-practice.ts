import { atom } from 'jotai';

/**
 * The last practice activity whose completion has reached the server. When this value changes, the carousel
 * with the activity refetches its list.
 */
export const finishedPracticeAtom = atom<{ id: number | string }>();
