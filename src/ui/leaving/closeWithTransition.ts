/** Closes a page. Phones animate that natively. */
export const closeWithTransition = (close: () => void, _ms: number) => close();
