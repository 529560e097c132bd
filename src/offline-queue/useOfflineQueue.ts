import { useConfigContext } from '../config';
import { useLoginContext } from '../session';
import type { QueueItem, QueueItemOf } from './queue-handlers';
import { queueForLater, send } from './send';

export const useSender = () => {
  const { config } = useConfigContext();
  const { user } = useLoginContext();
  return user ? { config, ...user } : undefined;
};

/** Sends what a student does to the school, with retries. For the kinds of items see `queueHandlers`. */
export const useOfflineQueue = () => {
  const sender = useSender();
  return {
    /** Stores an item until the screen sends it. Sent earlier only if the app may be killed. */
    queueForLater: (item: QueueItem) => {
      if (sender) queueForLater(sender, item);
    },
    /**
     * Resolves to the response, or to `undefined` after a failure. The student is then informed, and the
     * item is sent again later.
     */
    send: async <Type extends QueueItem['type']>(item: { type: Type } & QueueItemOf<Type>) =>
      sender && send<Type>(sender, item),
  };
};
