import { corner, isWebPlatform, shadow, space, styledTheme, useDimension } from '@talkvane/themes';
import { StyleSheet } from 'react-native';

/** Whether a page with little on it is a sheet in the middle of its window, with a picture at its left. */
export const useIsSheet = () => useDimension().isLargeScreen && isWebPlatform;

export const sheetStyles = StyleSheet.create({
  ground: { backgroundColor: styledTheme.color.lightPrimary },
  sheet: {
    flexDirection: 'row',
    borderRadius: corner.card,
    backgroundColor: 'white',
    overflow: 'hidden',
    ...shadow.card,
  },
  side: {
    padding: space.l,
    justifyContent: 'center',
    backgroundColor: styledTheme.color.blueMediumJr,
  },
  content: { flex: 1, padding: space.xl },
});
