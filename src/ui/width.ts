import { useWindowDimensions } from 'react-native';

/** The maximum width of the home's sections, in which exactly four practice cards fit. */
export const HOME_WIDTH = 1090;

/** The free space on each side of the home's sections in a wide window. Rows of cards extend into it. */
export const useSideSpace = () => Math.max(0, (useWindowDimensions().width - HOME_WIDTH) / 2);
