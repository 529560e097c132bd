import { useRoomBeside } from '../ui/width';

/** What the sections leave free at their sides. */
const EDGE = 15;

/** Puts a section with other sides on the edge of all where the window has room for that. */
export const useOneEdge = (ownSides: number) => ({
  marginHorizontal: useRoomBeside() > EDGE ? EDGE - ownSides : 0,
});

/** For what shares a wide window's row with another, and has a phone's to itself. */
export const halfRow = { flexGrow: 1, flexShrink: 1, flexBasis: 450 };
