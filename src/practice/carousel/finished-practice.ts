import { atom } from 'jotai';

/** The practice item whose completion was reported last. The carousel that contains it refetches its list. */
export const finishedPracticeAtom = atom<{ id: number | string }>();
