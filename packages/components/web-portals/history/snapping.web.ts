import type { ViewStyle } from 'react-native';

const list = {
  style: { scrollSnapType: 'x mandatory' } as ViewStyle,
  // Makes the list focusable, so that the arrow keys scroll it.
  tabIndex: 0,
};

/** Returns the props for a list that snaps to its items with CSS. Each item needs the style `snappingItem`. */
export const snappingList = () => list;

export const snappingItem = { scrollSnapAlign: 'start' } as ViewStyle;
