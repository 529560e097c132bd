import { useWindowDimensions } from 'react-native';

/** The widest that what the student has done gets. */
export const COLUMN = 570;

/** From here on the level stands beside what it took, and the tab is as wide as the home. */
export const useIsWide = () => useWindowDimensions().width >= 2 * COLUMN;

/** The column stands in the middle, or begins where the level ends. */
export const useColumn = () =>
  ({ width: '100%', maxWidth: COLUMN, alignSelf: useIsWide() ? 'flex-start' : 'center' }) as const;
