import { device, peek } from './device';
import { createQueue } from './queue';

const inOrder = createQueue();

/**
 * The device's key-value storage. Requests complete in the order they were made, so a read that is
 * issued before a write returns what was there before.
 */
export const storage = {
  getItem: (key: string) => inOrder(() => device.getItem(key)),
  setItem: (key: string, value: string) => inOrder(() => device.setItem(key, value)),
  removeItem: (key: string) => inOrder(() => device.removeItem(key)),
  /** Reads a value synchronously, without waiting for earlier requests. Always `undefined` on phones. */
  peek,
  clear: () => inOrder(() => device.clear()),
};
