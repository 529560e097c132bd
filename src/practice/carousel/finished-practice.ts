import { atom } from 'jotai';

/**
 * The practice activity that the server has last recorded as completed. The carousel with this activity then
 * refetches its activities.
 */
export const finishedPracticeAtom = atom<{ id: number | string }>();
