import { useState } from 'react';

type Choice = { value: unknown };

/** Compares lists by their values, because callers create new items on each render. */
const isSameList = (a: readonly Choice[], b: readonly Choice[]) =>
  a.length === b.length && a.every((item, index) => item.value === b[index].value);

/**
 * Returns the selected item and its setter. When `value` or the list changes, selects the item with this
 * `value`. If `value` is empty, keeps the student's selection.
 */
export const useSelectedItem = <Item extends Choice>(
  items: readonly Item[],
  value?: Item['value'],
) => {
  const find = () => items.find((item) => item.value === value);
  const [selected, setSelected] = useState(find);
  const [previous, setPrevious] = useState({ items, value });
  if (previous.value !== value || !isSameList(previous.items, items)) {
    setPrevious({ items, value });
    if ((value ?? '') !== '') setSelected(find);
  }
  const current = selected && items.find((item) => item.value === selected.value);
  return [current ?? selected, setSelected] as const;
};
