/** Phones lead their screen readers by themselves. */
export const usePageFocus = () => {};
