type Key<Item> = Item extends object ? keyof Item : never;

/** The first of each group of equal items; with a key, those are equal that agree in that member. */
export function uniqueList<Item>(list: readonly Item[], key?: Key<Item> | ''): Item[];
export function uniqueList<Item>(
  list: readonly Item[] | null | undefined,
  key?: Key<Item> | '',
): Item[] | undefined;
export function uniqueList<Item>(list: readonly Item[] | null | undefined, key?: Key<Item> | '') {
  if (!list) return undefined;
  const met = new Set<unknown>();
  return list.filter((item) => {
    const identity = key ? item[key as keyof Item] : item;
    return !met.has(identity) && met.add(identity);
  });
}

/** A copy in random order. A list that has no other order is returned itself. */
export function shuffle<Item>(list: Item[]): Item[];
export function shuffle<Item>(list: Item[] | null | undefined): Item[] | null;
export function shuffle<Item>(list: Item[] | null | undefined) {
  if (!Array.isArray(list)) return null;
  if (list.length < 2) return list;
  const mixed = [...list];
  for (let left = mixed.length; left > 0; left--) {
    const chosen = Math.floor(Math.random() * left);
    [mixed[left - 1], mixed[chosen]] = [mixed[chosen], mixed[left - 1]];
  }
  return mixed;
}

/** Words in an order of their own: in their right one they would leave nothing to do. */
export const mixWords = (words: string[]) => {
  const mixed = shuffle(words);
  return mixed.join() === words.join() ? [...words.slice(1), ...words.slice(0, 1)] : mixed;
};

/** A new list with other items, fewer or more, in the places from `start` through `end`. */
export const replaceItemsInList = <Item>(
  list: readonly Item[],
  items: readonly Item[],
  start: number,
  end: number,
) => [...list.slice(0, start), ...items, ...list.slice(end + 1)];
