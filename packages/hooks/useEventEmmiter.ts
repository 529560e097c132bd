import { useCallback, useEffect, useEffectEvent } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { postWindowMessage } from '@talkvane/services';
import { EventNames } from '@talkvane/shared-types';

/** What the listeners of a channel get. */
export type BusEvent = { eventType: string; data?: unknown };

/** Hears what is told on a channel while its screen is open. */
export const useBusEvents = <Event = BusEvent>(
  channel: EventNames,
  onEvent: (event: Event) => void,
) => {
  const hear = useEffectEvent(onEvent);
  useEffect(() => {
    const listener = DeviceEventEmitter.addListener(channel, (event) => hear(event));
    return () => listener.remove();
  }, [channel]);
};

/**
 * Tells the screens around a package what happened in it. The page around this one gets the same,
 * so no secrets or personal data belong into `data`.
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
