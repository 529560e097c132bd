import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { createElement, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { reportError } from '@talkvane/platform';
import { useSingleFlight } from '@talkvane/utils';
import { BodyText, FailedPage, LoadingScreen, ModalButton } from '../../ui';
import { useOfflineQueue } from '../../offline-queue/useOfflineQueue';
import { NotificationTypeName } from '../notification';
import { useNotificationContext } from '../NotificationProvider';
import type { NotificationsParams } from '../routes';
import { useNotificationApi } from '../useNotificationApi';
import { getNotificationScreenWithType } from './screens';

type Props = NativeStackScreenProps<NotificationsParams, 'NotificationSelector'> & {
  close: () => void;
};

/** Loads the notification whose id is in the route, and renders the screen for its type. */
export const NotificationSelector = ({ navigation, route, close }: Props) => {
  const { t } = useTranslation();
  const { notificationId, title = '', buttonText } = route.params ?? {};
  const { getNotificationById, setReadDate } = useNotificationApi();
  const { send } = useOfflineQueue();
  const { markAsRead, markAsDeleted } = useNotificationContext();

  const {
    data: notification,
    isLoading,
    refetch,
  } = useQuery({
    queryKey: ['notifications', notificationId],
    queryFn: () => getNotificationById(notificationId),
    enabled: !!notificationId,
  });

  const confirm = useEffectEvent(() => {
    setReadDate(notificationId).then(() => markAsRead(notificationId), reportError);
  });
  useEffect(() => {
    if (notification) confirm();
  }, [notification]);

  const [deleteNotification] = useSingleFlight(async (closeAfter = false) => {
    // Uses the offline queue for its retries. Otherwise a failed deletion would leave the award in the list,
    // and the student would see it again.
    await send({ type: 'Deletion', id: notificationId });
    // Marks the notification as read before it disappears from the list. Otherwise, the unread count would stay
    // too high.
    markAsRead(notificationId);
    markAsDeleted(notificationId);
    if (closeAfter) close();
  });

  const header = notification?.nlsTitle || title || 'Notification';
  // Hides the header for an award, because its screen has its own back button.
  const headerShown = notification?.type !== NotificationTypeName.GAMIFICATION;
  useLayoutEffect(() => {
    // Sets every option. If a push replaces the open notification, an omitted option would keep the previous
    // notification's value.
    navigation.setOptions({
      title: t(header),
      headerShown,
      headerRight: () => (
        <ModalButton
          iconName="trashAlt"
          size={20}
          accessibilityLabel={t('vtapp.notifications.delete')}
          onPress={() => deleteNotification(true)}
        />
      ),
    });
  }, [navigation, header, headerShown, deleteNotification, t]);

  if (isLoading) return <LoadingScreen />;
  if (!notification) {
    return (
      <FailedPage
        image={<BodyText size="emoji">😞</BodyText>}
        title={t('errors.unablePerformAction')}
        text=""
        onRetry={refetch}
      />
    );
  }
  return createElement(getNotificationScreenWithType(notification.type), {
    notification,
    // Falls back to the notification's own title, because a push may have none.
    title: title || notification.title,
    buttonText,
    deleteNotification,
    close,
  });
};
