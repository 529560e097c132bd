import { useState } from 'react';

/** The item whose value the owner names. An emptied name leaves the choice as it was. */
export const useChosenItem = <Item extends { value: unknown }>(
  items: readonly Item[],
  value?: Item['value'],
) => {
  const find = () => items.find((item) => item.value === value);
  const [chosen, setChosen] = useState(find);
  const [seen, setSeen] = useState({ items, value });
  if (seen.items !== items || seen.value !== value) {
    setSeen({ items, value });
    if ((value ?? '') !== '') setChosen(find);
  }
  return [chosen, setChosen] as const;
};
