import equal from 'fast-deep-equal';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PaginatedPanel } from './PaginatedPanel';
import { ToggleButtonGrid, type GridItem } from './ToggleButtonGrid';

type GridPage<Value> = {
  /** The page's title in Markdown. */
  label: string;
  items: readonly GridItem<Value>[];
};

type ToggleButtonPaginatedGridProps<Value> = {
  prevButtonLabel: string;
  nextButtonLabel: string;
  pages: readonly GridPage<Value>[];
  centered?: boolean;
  style?: StyleProp<ViewStyle>;
  selectedItem?: Value;
  /** Receives `undefined` when the student deselects the item. */
  onItemSelected?: (value: Value | undefined) => void;
};

const pageOf = <Value,>(pages: readonly GridPage<Value>[], selectedItem?: Value) =>
  Math.max(
    pages.findIndex(({ items }) => items.some(({ value }) => equal(value, selectedItem))),
    0,
  );

/** A grid of options with several pages. Opens on the page of the selected option. */
export const ToggleButtonPaginatedGrid = <Value,>({
  prevButtonLabel,
  nextButtonLabel,
  pages,
  centered,
  style,
  selectedItem,
  onItemSelected,
}: ToggleButtonPaginatedGridProps<Value>) => {
  const [currentPage, setCurrentPage] = useState(() => pageOf(pages, selectedItem));
  const [previous, setPrevious] = useState({ pages, selectedItem });
  // Compares the content, because equal `pages` in a new array must not reset the current page.
  if (!equal(previous, { pages, selectedItem })) {
    setPrevious({ pages, selectedItem });
    setCurrentPage(pageOf(pages, selectedItem));
  }
  const page = pages[currentPage];
  return (
    <PaginatedPanel
      prevButtonLabel={prevButtonLabel}
      nextButtonLabel={nextButtonLabel}
      currentPage={currentPage}
      totalPages={pages.length - 1}
      title={page?.label}
      onChange={setCurrentPage}
      style={style}
    >
      <ToggleButtonGrid
        columns={3}
        horizontalSpacing={4}
        horizontalAlignment={centered ? 'center' : 'space-between'}
        items={page?.items}
        selectedItem={selectedItem}
        onItemSelected={onItemSelected}
      />
    </PaginatedPanel>
  );
};

export default ToggleButtonPaginatedGrid;
