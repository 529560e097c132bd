/** A browser answers at once, which saves the start some waiting; one that refuses keeps nothing. */
export const peek = (key: string): string | null | undefined => {
  try {
    return localStorage.getItem(key);
  } catch {
    return null;
  }
};
