const secrets = new Map<string, string>();

/** Kept in memory until the page closes, because a browser would store them unencrypted. */
export const shortLivedSecrets = {
  getItem: async (key: string) => secrets.get(key) ?? null,
  setItem: async (key: string, value: string) => void secrets.set(key, value),
};
