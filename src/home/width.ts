import { useWindowDimensions } from 'react-native';

/** The widest that the home's sections get: four cards of practice end where the titles' rows do. */
export const HOME_WIDTH = 1090;

/** What a wide window leaves free on each side of them, where rows of cards go on. */
export const useRoomBeside = () => Math.max(0, (useWindowDimensions().width - HOME_WIDTH) / 2);

/** What the sections leave free at their sides. */
const EDGE = 15;

/** Puts a section with other sides on the edge of all where the window has room for that. */
export const useOneEdge = (ownSides: number) => ({
  marginHorizontal: useRoomBeside() > EDGE ? EDGE - ownSides : 0,
});

/** For what shares a wide window's row with another, and has a phone's to itself. */
export const halfRow = { flexGrow: 1, flexShrink: 1, flexBasis: 450 };
