import { storage } from '@talkvane/platform';

const getCounter = async (name: string) => {
  const key = `${name}-counter`;
  const count = (Number(await storage.getItem(key)) || 0) + 1;
  storage.setItem(key, `${count}`).catch(() => {});
  return count;
};

/** A counter for each name, stored on the device. Each call of `getCounter` increments it. */
export const useStoredCounter = () => ({ getCounter });
