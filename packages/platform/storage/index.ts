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
  /** What is stored before the first request, where that can be had without waiting. */
  peek,
  clear: () => inOrder(() => device.clear()),
};
