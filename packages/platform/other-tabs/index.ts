/** Phones run the app once; nobody else changes what it stored. */
export const watchOtherTabs = (_key: string, _onChange: () => void) => () => {};

/** Nobody else is there to have it. */
export const claimFromOtherTabs = async (_name: string): Promise<(() => void) | undefined> => {
  return () => {};
};
