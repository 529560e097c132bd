import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { isElement, textOf, type HtmlElement } from './parse';

const rowsOf = (table: HtmlElement): HtmlElement[][] =>
  table.children
    .filter(isElement)
    .flatMap((part) => (part.name === 'tr' ? [part] : part.children.filter(isElement)))
    .filter(({ name }) => name === 'tr')
    .map((row) => row.children.filter(isElement));

const spanOf = ({ attribs }: HtmlElement) => Math.max(1, parseInt(attribs.colspan, 10) || 1);

/** Returns each column's share of the width, based on its longest text, within limits. */
export const columnShares = (rows: HtmlElement[][]) => {
  const longest: number[] = [];
  for (const row of rows) {
    let column = 0;
    for (const cell of row) {
      const span = spanOf(cell);
      const share = Math.min(30, Math.max(8, textOf(cell).trim().length)) / span;
      for (const end = column + span; column < end; column++)
        longest[column] = Math.max(longest[column] ?? 0, share);
    }
  }
  return longest;
};

const MIN_CELL_WIDTH = 90;

/** A table that is at least as wide as the page. With many columns, it scrolls horizontally. */
export const HtmlTable = ({
  table,
  hasLines = true,
  renderCell,
}: {
  table: HtmlElement;
  hasLines?: boolean;
  renderCell: (cell: HtmlElement) => ReactNode;
}) => {
  const rows = rowsOf(table);
  const shares = columnShares(rows);
  const [pageWidth, setPageWidth] = useState(0);
  const minWidth = MIN_CELL_WIDTH * useWindowDimensions().fontScale;
  const width = Math.max(pageWidth, shares.length * minWidth);
  return (
    <ScrollView horizontal onLayout={({ nativeEvent }) => setPageWidth(nativeEvent.layout.width)}>
      <View role="table" style={[styles.table, hasLines && styles.frame, { width }]}>
        {rows.map((row, rowIndex) => {
          let column = 0;
          return (
            <View
              key={rowIndex}
              role="row"
              style={[styles.row, hasLines && rowIndex > 0 && styles.nextRow]}
            >
              {row.map((cell, index) => {
                const span = spanOf(cell);
                const cellShares = shares.slice(column, (column += span));
                const flexGrow = cellShares.reduce((sum, share) => sum + share, 0);
                return (
                  <View
                    key={index}
                    role={cell.name === 'th' ? 'columnheader' : 'cell'}
                    style={[
                      styles.cell,
                      { flexGrow, minWidth: span * minWidth },
                      cell.name === 'th' && styles.head,
                    ]}
                  >
                    {renderCell(cell)}
                  </View>
                );
              })}
            </View>
          );
        })}
      </View>
    </ScrollView>
  );
};

const LINE = 'rgba(16, 23, 53, 0.15)';
const styles = StyleSheet.create({
  table: { borderRadius: 6, overflow: 'hidden' },
  frame: { borderWidth: 1, borderColor: LINE },
  row: { flexDirection: 'row' },
  nextRow: { borderTopWidth: 1, borderTopColor: LINE },
  cell: { flexBasis: 0, flexShrink: 0, padding: 10, rowGap: 5 },
  head: { backgroundColor: 'rgba(0, 104, 224, 0.08)' },
});
