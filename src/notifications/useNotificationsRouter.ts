import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { navigationRef } from '../navigation/links/navigationRef';
import { homePlace, NotificationsRoute, RootRoute } from '../navigation/routes';

export type QueuedPushNotification = {
  message?: string;
  /** The push's notification; without one it only opens the app. */
  notificationId?: number;
  buttonText?: string;
};

const exams: (string | undefined)[] = [RootRoute.EOL_EXAM, RootRoute.MID_LEVEL_EXAM];

/** Opens pushes one at a time: the next follows when the one before it is left. */
export const useNotificationsRouter = () => {
  const navigation = useNavigation();
  const [queue, setQueue] = useState<QueuedPushNotification[]>([]);
  const [current] = queue;

  useEffect(() => {
    if (!current) return;
    const clearNotification = () => setQueue((all) => all.filter((push) => push !== current));
    const { notificationId, message, buttonText } = current;
    if (notificationId) {
      const params = {
        notificationId,
        clearNotification,
        title: message,
        buttonText,
      };
      navigation.navigate(RootRoute.NOTIFICATION, {
        screen: NotificationsRoute.NOTIFICATION_SELECTOR,
        params,
      });
    } else {
      // The way home would close an exam, and its answers would be lost.
      if (!exams.includes(navigationRef.getCurrentRoute()?.name))
        navigation.navigate(RootRoute.TAB, homePlace(), { pop: true });
      // Nobody leaves the home tab to let the next one in.
      clearNotification();
    }
  }, [current, navigation]);

  const addNotification = useCallback(
    (push: QueuedPushNotification) => setQueue((all) => [...all, push]),
    [],
  );
  return { addNotification };
};
