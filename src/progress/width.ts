import { useWindowDimensions } from 'react-native';

/** Maximum width of the column with the student's totals. */
export const COLUMN_WIDTH = 570;

/** Whether the window is wide enough to show the totals beside the level. */
export const useIsWide = () => useWindowDimensions().width >= 2 * COLUMN_WIDTH;

/** The style of the column with the totals. In narrow windows, the column is centered below the level. */
export const useColumn = () =>
  ({
    width: '100%',
    maxWidth: COLUMN_WIDTH,
    alignSelf: useIsWide() ? 'flex-start' : 'center',
  }) as const;
