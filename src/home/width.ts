import { useSideSpace } from '../ui/width';

/** The side margin of the home's sections. */
const EDGE = 15;

/**
 * Returns a side margin that aligns a section with the others in wide windows. `ownSides` is the side margin
 * that the section's content already has.
 */
export const useSectionMargin = (ownSides: number) => ({
  marginHorizontal: useSideSpace() > EDGE ? EDGE - ownSides : 0,
});

/** For banners that share a row in wide windows. On phones, each banner fills a row. */
export const halfRow = { flexGrow: 1, flexShrink: 1, flexBasis: 450 };
