export const PAGE_SIZE = 20;

/** A page that isn't full, or has nothing in it, is the last. */
export const isLastPage = (count: number) => !count || count % PAGE_SIZE > 0;

/**
 * Puts a page in its place. Later ones stay until they are loaded again, unless there are none any
 * more.
 */
export const putPage = <Item>(pages: Item[][], page: number, records: Item[], isLast: boolean) => [
  ...pages.slice(0, page - 1),
  records,
  ...(isLast ? [] : pages.slice(page)),
];
