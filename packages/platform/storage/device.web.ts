import AsyncStorage from '@react-native-async-storage/async-storage';

const isAllowed = () => {
  try {
    localStorage.getItem('');
    return true;
  } catch {
    return false;
  }
};
const isKept = isAllowed();

/** Some students' browsers refuse to keep anything: the app then remembers until the page closes. */
const rememberForNow = () => {
  const items = new Map<string, string>();
  return {
    getItem: async (key: string) => items.get(key) ?? null,
    setItem: async (key: string, value: string) => void items.set(key, value),
    removeItem: async (key: string) => void items.delete(key),
    clear: async () => items.clear(),
  };
};

export const device = isKept ? AsyncStorage : rememberForNow();

/** A browser answers at once, which saves the start some waiting. */
export const peek = (key: string): string | null | undefined =>
  isKept ? localStorage.getItem(key) : null;
