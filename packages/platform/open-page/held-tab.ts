export type HeldTab = { show: (address: string) => void; close: () => void };

/** Phones open a page at any time. */
export const holdTab = (): HeldTab | undefined => undefined;
