import { useWindowDimensions } from 'react-native';

/** The widest that the home's sections get. */
export const HOME_WIDTH = 1080;

/** What a wide window leaves free on each side of them, where rows of cards go on. */
export const useRoomBeside = () => Math.max(0, (useWindowDimensions().width - HOME_WIDTH) / 2);

/** For what shares a wide window's row with another, and has a phone's to itself. */
export const halfRow = { flexGrow: 1, flexShrink: 1, flexBasis: 450 };
