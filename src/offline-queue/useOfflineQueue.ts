import { useConfigContext } from '../config';
import { useLoginContext } from '../session';
import type { QueueItem, QueueItemOf } from './queue-handlers';
import { queueForLater, send } from './send';

export const useSender = () => {
  const { config } = useConfigContext();
  const { user } = useLoginContext();
  return user ? { config, ...user } : undefined;
};

/**
 * Sends the student's work to the school, and retries until it arrives. `queueHandlers` lists the types of
 * items.
 */
export const useOfflineQueue = () => {
  const sender = useSender();
  return {
    /** Stores an item until its screen calls `send`. If the app may be killed, the item is sent earlier. */
    queueForLater: (item: QueueItem) => {
      if (sender) queueForLater(sender, item);
    },
    /**
     * Resolves to the response, or to `undefined` after a failure. Then the student sees a message, and the
     * item is retried later.
     */
    send: async <Type extends QueueItem['type']>(item: { type: Type } & QueueItemOf<Type>) =>
      sender && send<Type>(sender, item),
  };
};
