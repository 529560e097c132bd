import { deviceStorage, peek } from './device';
import { createQueue } from './queue';

const enqueue = createQueue();

/**
 * The device's key-value storage. Calls complete in order, so a read that was called before a write returns
 * the old value.
 */
export const storage = {
  getItem: (key: string) => enqueue(() => deviceStorage.getItem(key)),
  setItem: (key: string, value: string) => enqueue(() => deviceStorage.setItem(key, value)),
  removeItem: (key: string) => enqueue(() => deviceStorage.removeItem(key)),
  /** Reads a value synchronously, without waiting for earlier calls. Always `undefined` on phones. */
  peek,
  clear: () => enqueue(() => deviceStorage.clear()),
};
