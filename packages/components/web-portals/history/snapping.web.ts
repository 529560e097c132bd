import type { ViewStyle } from 'react-native';

const list = {
  style: { scrollSnapType: 'x mandatory' } as ViewStyle,
  // Makes the list focusable, so that the arrow keys scroll it.
  tabIndex: 0,
};

/** Browsers snap with CSS, to items with `scrollSnapAlign`. */
export const snappingList = () => list;

export const snappingItem = { scrollSnapAlign: 'start' } as ViewStyle;
