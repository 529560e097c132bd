import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import { createElement, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { reportError } from '@talkvane/platform';
import { useOnce } from '@talkvane/utils';
import { BodyText, FailedPage, LoadingScreen, ModalButton } from '../../ui';
import { useErrands } from '../../unsent/useErrands';
import { NotificationTypeName } from '../notification';
import { useNotificationContext } from '../NotificationProvider';
import type { NotificationsParams } from '../routes';
import { useNotificationApi } from '../useNotificationApi';
import { getNotificationScreenWithType } from './screens';

type Props = NativeStackScreenProps<NotificationsParams, 'NotificationSelector'> & {
  close: () => void;
};

/** Loads the notification that the route names, and shows it as its type asks for. */
export const NotificationSelector = ({ navigation, route, close }: Props) => {
  const { t } = useTranslation();
  const { notificationId, title = '', buttonText } = route.params ?? {};
  const { getNotificationById, setReadDate } = useNotificationApi();
  const { send } = useErrands();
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

  const [deleteNotification] = useOnce(async (closeAfter = false) => {
    // An award that is still on the list would come again.
    await send({ type: 'Deletion', id: notificationId });
    // The read receipt may still be on its way, and would then find nothing to count.
    markAsRead(notificationId);
    markAsDeleted(notificationId);
    if (closeAfter) close();
  });

  const header = notification?.nlsTitle || title || 'Notification';
  // An award has a way back of its own.
  const headerShown = notification?.type !== NotificationTypeName.GAMIFICATION;
  useLayoutEffect(() => {
    // All options are set, as a push takes over those of the notification that was open.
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
        picture={<BodyText size="emoji">😞</BodyText>}
        title={t('errors.unablePerformAction')}
        text=""
        onRetry={refetch}
      />
    );
  }
  return createElement(getNotificationScreenWithType(notification.type), {
    notification,
    // A push may come without words.
    title: title || notification.title,
    buttonText,
    deleteNotification,
    close,
  });
};
