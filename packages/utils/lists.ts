type Key<Item> = Item extends object ? keyof Item : never;

/**
 * Removes duplicates, and keeps the first of them. With `key`, items are duplicates if they have the same
 * value in this field.
 */
export function uniqueList<Item>(list: readonly Item[], key?: Key<Item> | ''): Item[];
export function uniqueList<Item>(
  list: readonly Item[] | null | undefined,
  key?: Key<Item> | '',
): Item[] | undefined;
export function uniqueList<Item>(list: readonly Item[] | null | undefined, key?: Key<Item> | '') {
  if (!list) return undefined;
  const seen = new Set<unknown>();
  return list.filter((item) => {
    const identity = key ? item[key as keyof Item] : item;
    return !seen.has(identity) && seen.add(identity);
  });
}

/** Returns a copy in random order. If the list has fewer than two items, returns the list itself. */
export function shuffle<Item>(list: Item[]): Item[];
export function shuffle<Item>(list: Item[] | null | undefined): Item[] | null;
export function shuffle<Item>(list: Item[] | null | undefined) {
  if (!Array.isArray(list)) return null;
  if (list.length < 2) return list;
  const shuffled = [...list];
  for (let remaining = shuffled.length; remaining > 0; remaining--) {
    const randomIndex = Math.floor(Math.random() * remaining);
    [shuffled[remaining - 1], shuffled[randomIndex]] = [
      shuffled[randomIndex],
      shuffled[remaining - 1],
    ];
  }
  return shuffled;
}

/** Shuffles words, but never into the right order, which would leave the student nothing to do. */
export const shuffleWords = (words: string[]) => {
  const shuffled = shuffle(words);
  return shuffled.join() === words.join() ? [...words.slice(1), ...words.slice(0, 1)] : shuffled;
};
