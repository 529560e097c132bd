import { useWindowDimensions } from 'react-native';

/** Maximum width of the column with the student's totals. */
export const COLUMN_WIDTH = 570;

/** Whether the totals fit next to the level. The tab is then as wide as the home. */
export const useIsWide = () => useWindowDimensions().width >= 2 * COLUMN_WIDTH;

/** Centers the column with the totals, or aligns it to the left if it is next to the level. */
export const useColumn = () =>
  ({
    width: '100%',
    maxWidth: COLUMN_WIDTH,
    alignSelf: useIsWide() ? 'flex-start' : 'center',
  }) as const;
