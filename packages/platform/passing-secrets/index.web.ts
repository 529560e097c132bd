const held = new Map<string, string>();

/** A browser would keep them in the clear, so they last as long as the page. */
export const passingSecrets = {
  getItem: async (key: string) => held.get(key) ?? null,
  setItem: async (key: string, value: string) => void held.set(key, value),
};
