import { useState } from 'react';

type Choice = { value: unknown };

/** Compares lists by their values, because callers create new items on each render. */
const isSameList = (a: readonly Choice[], b: readonly Choice[]) =>
  a.length === b.length && a.every((item, index) => item.value === b[index].value);

/** Returns the selected item. A new `value` replaces the selection, but an empty one keeps it. */
export const useChosenItem = <Item extends Choice>(
  items: readonly Item[],
  value?: Item['value'],
) => {
  const find = () => items.find((item) => item.value === value);
  const [chosen, setChosen] = useState(find);
  const [seen, setSeen] = useState({ items, value });
  if (seen.value !== value || !isSameList(seen.items, items)) {
    setSeen({ items, value });
    if ((value ?? '') !== '') setChosen(find);
  }
  const current = chosen && items.find((item) => item.value === chosen.value);
  return [current ?? chosen, setChosen] as const;
};
