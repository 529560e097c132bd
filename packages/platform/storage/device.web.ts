import AsyncStorage from '@react-native-async-storage/async-storage';

const isAllowed = () => {
  try {
    localStorage.getItem('');
    return true;
  } catch {
    return false;
  }
};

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

export const device = isAllowed() ? AsyncStorage : rememberForNow();
