import AsyncStorage from '@react-native-async-storage/async-storage';

const isStorageAllowed = () => {
  try {
    localStorage.getItem('');
    return true;
  } catch {
    return false;
  }
};
const isPersistent = isStorageAllowed();

/** Keeps values in memory until the page closes, for browsers that refuse to store anything. */
const createMemoryStorage = () => {
  const items = new Map<string, string>();
  return {
    getItem: async (key: string) => items.get(key) ?? null,
    setItem: async (key: string, value: string) => void items.set(key, value),
    removeItem: async (key: string) => void items.delete(key),
    clear: async () => items.clear(),
  };
};

export const deviceStorage = isPersistent ? AsyncStorage : createMemoryStorage();

/** Reads a value synchronously, which speeds up the app start. */
export const peek = (key: string): string | null | undefined =>
  isPersistent ? localStorage.getItem(key) : null;
