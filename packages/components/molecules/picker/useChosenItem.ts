import { useState } from 'react';

type Choice = { value: unknown };

/** Owners write their items anew at each drawing; only other values make another list. */
const isSameList = (a: readonly Choice[], b: readonly Choice[]) =>
  a.length === b.length && a.every((item, index) => item.value === b[index].value);

/** The item whose value the owner names. An emptied name leaves the choice as it was. */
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
