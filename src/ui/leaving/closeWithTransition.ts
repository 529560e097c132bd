/** Closes a page. Phones animate this natively. */
export const closeWithTransition = (close: () => void, _ms: number) => close();
