import { storage } from '@talkvane/platform';

const getCounter = async (name: string) => {
  const key = `${name}-counter`;
  const count = (Number(await storage.getItem(key)) || 0) + 1;
  storage.setItem(key, `${count}`).catch(() => {});
  return count;
};

/** Counters that are stored on the device. `getCounter` adds 1 to a counter, and returns its new value. */
export const useStoredCounter = () => ({ getCounter });
