/** No-op: phones move the screen reader's focus automatically. */
export const usePageFocus = () => {};
