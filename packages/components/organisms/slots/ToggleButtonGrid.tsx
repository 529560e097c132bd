import equal from 'fast-deep-equal';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ToggleButton } from '../../controls/buttons/ToggleButton';

/** Two values with the same fields count as one. */
export type GridItem<Value> = { label: string; value: Value };

type ToggleButtonGridProps<Value> = {
  items?: readonly GridItem<Value>[];
  selectedItem?: Value;
  /** Receives nothing when the press takes the choice back. */
  onItemSelected?: (value: Value | undefined) => void;
  columns?: number;
  horizontalSpacing?: number;
  horizontalAlignment?: 'center' | 'space-between';
};

/** A time with its mark; where fewer fit beside each other, a row holds fewer. */
const NARROWEST = 80;

/** Options in rows, of which its owner holds the chosen one. */
export const ToggleButtonGrid = <Value,>({
  items = [],
  selectedItem,
  onItemSelected,
  columns = 1,
  horizontalSpacing = 0,
  horizontalAlignment = 'center',
}: ToggleButtonGridProps<Value>) => {
  const [gridWidth, setGridWidth] = useState(0);
  const narrowest = NARROWEST * useWindowDimensions().fontScale;
  const width =
    columns > 1 ? Math.max(gridWidth / columns - 2 * horizontalSpacing, narrowest) : '100%';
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
