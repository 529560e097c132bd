import type { FlatListProps, ViewStyle } from 'react-native';

/** Returns the props that make a list snap to the start of an item. */
export const snappingList = (
  itemWidth: number,
): Pick<FlatListProps<unknown>, 'snapToInterval' | 'snapToAlignment' | 'decelerationRate'> => ({
  snapToInterval: itemWidth,
  snapToAlignment: 'start',
  decelerationRate: 0,
});

export const snappingItem: ViewStyle = {};
