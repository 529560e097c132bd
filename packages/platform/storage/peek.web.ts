/** A browser answers at once, which saves the start some waiting. */
export const peek = (key: string): string | null | undefined => {
  try {
    return localStorage.getItem(key);
  } catch {
    return undefined;
  }
};
