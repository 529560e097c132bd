import type { ViewStyle } from 'react-native';

const list = {
  style: { scrollSnapType: 'x mandatory' } as ViewStyle,
  // The arrow keys scroll what has the focus.
  tabIndex: 0,
};

/** A browser snaps by its style sheet, to items that ask for it. */
export const snappingList = () => list;

export const snappingItem = { scrollSnapAlign: 'start' } as ViewStyle;
