import { useEffect } from 'react';
import { Platform } from 'react-native';
import { listenToPushes, type Push } from '@talkvane/platform';
import { useNotificationsRouter, type QueuedPushNotification } from './useNotificationsRouter';

/** iOS keeps everything of a push inside `aps`, and its text in the notification itself. */
export const readPush = ({ body, payload }: Push): QueuedPushNotification | undefined => {
  if (!payload) return;
  const { aps = payload } = payload;
  const inner = (aps ?? {}) as QueuedPushNotification['payload'];
  return { message: Platform.OS === 'android' ? inner.text : body, payload: inner };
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
