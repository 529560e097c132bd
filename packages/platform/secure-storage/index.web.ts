import { storage } from '../storage';
import { createQueue } from '../storage/queue';

/** Reads or changes the tab's `sessionStorage`. Returns null if the browser refuses that. */
const inTab = (act: (tab: Storage) => string | null | void) => {
  try {
    return act(sessionStorage) ?? null;
  } catch {
    return null;
  }
};
const peek = (key: string) => storage.peek(key) ?? inTab((tab) => tab.getItem(key));

const inOrder = createQueue();

/**
 * Uses the plain storage, because browsers have no safer one. If that is refused or full, `sessionStorage`
 * keeps the text, so that a reload doesn't sign the student out.
 */
export const secureStorage: Pick<typeof storage, 'getItem' | 'setItem' | 'removeItem' | 'peek'> = {
  peek,
  getItem: (key) => inOrder(async () => (await storage.getItem(key)) ?? peek(key)),
  setItem: (key, value) =>
    inOrder(async () => {
      try {
        await storage.setItem(key, value);
      } finally {
        const isWritten = storage.peek(key) === value;
        inTab((tab) => (isWritten ? tab.removeItem(key) : tab.setItem(key, value)));
      }
    }),
  removeItem: (key) =>
    inOrder(() => {
      inTab((tab) => tab.removeItem(key));
      return storage.removeItem(key);
    }),
};
