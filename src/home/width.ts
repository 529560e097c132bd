import { useSideSpace } from '../ui/width';

/** The side margin of the home's sections. */
const EDGE = 15;

/**
 * Returns the side margin for a section whose content already has the side margin `ownSides`. In wide windows,
 * both add up to `EDGE`, so that all sections are aligned.
 */
export const useSectionMargin = (ownSides: number) => ({
  marginHorizontal: useSideSpace() > EDGE ? EDGE - ownSides : 0,
});

/** For banners that share a row in wide windows. On phones, each banner fills a row. */
export const halfRow = { flexGrow: 1, flexShrink: 1, flexBasis: 450 };
