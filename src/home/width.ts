import { useSideSpace } from '../ui/width';

/** The side margin of the home's sections. */
const EDGE = 15;

/** Aligns a section that has its own side margins with the other sections, if the window is wide enough. */
export const useSectionMargin = (ownSides: number) => ({
  marginHorizontal: useSideSpace() > EDGE ? EDGE - ownSides : 0,
});

/** A style for banners that share a row in wide windows, and fill it on phones. */
export const halfRow = { flexGrow: 1, flexShrink: 1, flexBasis: 450 };
