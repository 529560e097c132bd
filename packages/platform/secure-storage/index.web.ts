import { storage } from '../storage';
import { createQueue } from '../storage/queue';

/** Reads or changes the tab's `sessionStorage`. Returns null if the browser refuses that. */
const withSessionStorage = (action: (session: Storage) => string | null | void) => {
  try {
    return action(sessionStorage) ?? null;
  } catch {
    return null;
  }
};
const peek = (key: string) =>
  storage.peek(key) ?? withSessionStorage((session) => session.getItem(key));

const enqueue = createQueue();

/**
 * Uses `storage`, because browsers have no safer one. If that fails, `sessionStorage` keeps the text, so that
 * a reload doesn't sign the student out.
 */
export const secureStorage: Pick<typeof storage, 'getItem' | 'setItem' | 'removeItem' | 'peek'> = {
  peek,
  getItem: (key) => enqueue(async () => (await storage.getItem(key)) ?? peek(key)),
  setItem: (key, value) =>
    enqueue(async () => {
      try {
        await storage.setItem(key, value);
      } finally {
        const isWritten = storage.peek(key) === value;
        withSessionStorage((session) =>
          isWritten ? session.removeItem(key) : session.setItem(key, value),
        );
      }
    }),
  removeItem: (key) =>
    enqueue(() => {
      withSessionStorage((session) => session.removeItem(key));
      return storage.removeItem(key);
    }),
};
