/** Closes a page. Phones move it away by themselves. */
export const sinkPage = (close: () => void, _ms: number) => close();
