import { storage } from '../storage';
import { createQueue } from '../storage/queue';

/** What the tab itself has; some browsers refuse that as well. */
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
 * A browser has no safer place for a text than its own storage. Where that is refused or full, the tab
 * keeps the text, so that a reload signs nobody out.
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
