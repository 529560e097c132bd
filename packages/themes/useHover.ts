import type { RefObject } from 'react';

/** Always false, because phones have no hover. */
export const useHover = (_element: RefObject<unknown>) => false;
