export const PAGE_SIZE = 20;

/** A page that isn't full, or has nothing in it, is the last. */
export const isLastPage = (records: unknown[]) => !records.length || records.length % PAGE_SIZE > 0;

/**
 * Puts a page in its place. Later ones stay until they are loaded again, unless there are none any
 * more.
 */
export const putPage = <Item>(items: Item[], page: number, records: Item[]) => {
  const start = (page - 1) * PAGE_SIZE;
  const later = isLastPage(records) ? [] : items.slice(start + PAGE_SIZE);
  return [...items.slice(0, start), ...records, ...later];
};
