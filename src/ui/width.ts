import { useWindowDimensions } from 'react-native';

/** The widest that the home's sections get: four cards of practice end where the titles' rows do. */
export const HOME_WIDTH = 1090;

/** What a wide window leaves free on each side of them, where rows of cards go on. */
export const useRoomBeside = () => Math.max(0, (useWindowDimensions().width - HOME_WIDTH) / 2);
