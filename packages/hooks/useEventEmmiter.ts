import { useCallback } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { postWindowMessage } from '@talkvane/services';
import { EventNames } from '@talkvane/shared-types';

/** What the listeners of a channel get. */
export type BusEvent = { eventType: string; data?: unknown };

/**
 * Tells the screens around a package what happened in it. A screen listens while it is open:
 *
 * `DeviceEventEmitter.addListener(EventNames.GENERAL, ({ eventType, data }: BusEvent) => …)`
 *
 * The page around this one gets the same, so no secrets or personal data belong into `data`.
 */
export const useEventEmmiter = (channel: EventNames = EventNames.GENERAL) => {
  const emit = useCallback(
    (eventType: string, data?: unknown) => {
      DeviceEventEmitter.emit(channel, { eventType, data } satisfies BusEvent);
      postWindowMessage({ type: eventType, data });
    },
    [channel],
  );
  return { emit };
};
