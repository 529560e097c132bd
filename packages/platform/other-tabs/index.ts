/** Phones run the app once; nobody else changes what it stored. */
export const watchOtherTabs = (_key: string, _onChange: () => void) => () => {};
