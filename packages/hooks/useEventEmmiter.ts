import { useCallback, useEffect, useEffectEvent } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { postWindowMessage } from '@talkvane/services';
import { EventNames } from '@talkvane/shared-types';

export type BusEvent = { eventType: string; data?: unknown };

/** Listens to a channel while the component is mounted. */
export const useBusEvents = <Event = BusEvent>(
  channel: EventNames,
  onEvent: (event: Event) => void,
) => {
  const handleEvent = useEffectEvent(onEvent);
  useEffect(() => {
    const listener = DeviceEventEmitter.addListener(channel, (event) => handleEvent(event));
    return () => listener.remove();
  }, [channel]);
};

/**
 * Sends an event to all listeners of a channel and, in browsers, to the parent page. So `data` must not
 * contain secrets or personal data.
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
