import { atom } from 'jotai';

/** The practice item that the school heard of last; the carousel that shows it follows. */
export const finishedPracticeAtom = atom<{ id: number | string }>();
