import type { RefObject } from 'react';

/** Fingers don't hover. */
export const useHover = (_element: RefObject<unknown>) => false;
