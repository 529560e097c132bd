import type { FlatListProps, ViewStyle } from 'react-native';

/** Makes a list come to rest at the start of an item. */
export const snappingList = (
  itemWidth: number,
): Pick<FlatListProps<unknown>, 'snapToInterval' | 'snapToAlignment' | 'decelerationRate'> => ({
  snapToInterval: itemWidth,
  snapToAlignment: 'start',
  decelerationRate: 0,
});

export const snappingItem: ViewStyle = {};
