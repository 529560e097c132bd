import { useEffect } from 'react';
import { Platform } from 'react-native';
import { listenToPushes, type Push } from '@talkvane/platform';
import { useNotificationsRouter, type QueuedPushNotification } from './useNotificationsRouter';

/** Anything may stand in a push; what isn't a text can't be shown. */
const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? `${value}` : undefined;

/** iOS keeps everything of a push inside `aps`, and its text in the notification itself. */
export const readPush = ({ body, payload }: Push): QueuedPushNotification | undefined => {
  if (!payload) return;
  const { aps = payload } = payload;
  const { NOTIFICATION_ID, ctaText, text } = (aps ?? {}) as Record<string, unknown>;
  return {
    message: textOf(Platform.OS === 'android' ? text : body),
    payload: { NOTIFICATION_ID: textOf(NOTIFICATION_ID), ctaText: textOf(ctaText) },
  };
};

/** Opens the pushes that reach the device, as long as a student is signed in. */
export const useHandleNotifications = () => {
  const { addNotification } = useNotificationsRouter();
  useEffect(
    () =>
      listenToPushes((push) => {
        const notification = readPush(push);
        if (notification) addNotification(notification);
      }),
    [addNotification],
  );
};
