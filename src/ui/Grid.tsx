import { PAGE_WIDTH, space } from '@talkvane/themes';
import { Children, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

const GAP = 10;

/** Returns how many columns fit into the page if each is at least `itemWidth` wide. */
const columnsFor = (windowWidth: number, itemWidth: number) => {
  const room = Math.min(windowWidth, PAGE_WIDTH) - 2 * space.m;
  return Math.max(1, Math.floor((room + GAP) / (itemWidth + GAP)));
};

export const Grid = ({ itemWidth, children }: { itemWidth: number; children: ReactNode }) => {
  const { width, fontScale } = useWindowDimensions();
  // Doubles the items' width for large system fonts, because long words need the space.
  const columns = columnsFor(width, fontScale > 1.5 ? 2 * itemWidth : itemWidth);
  return (
    <View style={styles.grid}>
      {Children.map(children, (child) => (
        <View style={[styles.cell, { width: `${100 / columns}%` }]}>{child}</View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  cell: { padding: GAP / 2 },
});
