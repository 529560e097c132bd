import { storage } from '@talkvane/platform';

const getCounter = async (name: string) => {
  const key = `${name}-counter`;
  const count = (Number(await storage.getItem(key)) || 0) + 1;
  storage.setItem(key, `${count}`).catch(() => {});
  return count;
};

/** Counts on this device how often something was met, by its name; each reading is one more. */
export const useStoredCounter = () => ({ getCounter });
