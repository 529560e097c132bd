import equal from 'fast-deep-equal';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ToggleButton } from '../../controls/buttons/ToggleButton';

/** Values are compared by their fields, not by identity. */
export type GridItem<Value> = { label: string; value: Value };

type ToggleButtonGridProps<Value> = {
  items?: readonly GridItem<Value>[];
  selectedItem?: Value;
  /** Receives `undefined` when the student deselects the item. */
  onItemSelected?: (value: Value | undefined) => void;
  columns?: number;
  horizontalSpacing?: number;
  horizontalAlignment?: 'center' | 'space-between';
};

/** The minimum width of a button. If not all `columns` fit, a row has fewer buttons. */
const MIN_BUTTON_WIDTH = 80;

/** A grid of options. Its parent component keeps the selection. */
export const ToggleButtonGrid = <Value,>({
  items = [],
  selectedItem,
  onItemSelected,
  columns = 1,
  horizontalSpacing = 0,
  horizontalAlignment = 'center',
}: ToggleButtonGridProps<Value>) => {
  const [gridWidth, setGridWidth] = useState(0);
  const minButtonWidth = MIN_BUTTON_WIDTH * useWindowDimensions().fontScale;
  const width =
    columns > 1 ? Math.max(gridWidth / columns - 2 * horizontalSpacing, minButtonWidth) : '100%';
  return (
    <View
      role="radiogroup"
      onLayout={({ nativeEvent }) => setGridWidth(nativeEvent.layout.width)}
      style={styles.grid}
    >
      {items.map(({ label, value }, index) => {
        const isSelected = equal(value, selectedItem);
        return (
          <View key={`${JSON.stringify(value)}_${index}`} style={[styles.cell, { width }]}>
            <ToggleButton
              accessibilityRole="radio"
              label={label}
              value={value}
              selected={isSelected}
              onChange={() => onItemSelected?.(isSelected ? undefined : value)}
              horizontalAlignment={horizontalAlignment}
              containerStyle={styles.button}
            />
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    width: '100%',
  },
  cell: { minHeight: 40, marginVertical: 4, justifyContent: 'center' },
  button: { paddingVertical: 8, paddingHorizontal: 8 },
});
