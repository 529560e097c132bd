export const NotificationsRoute = { NOTIFICATION_SELECTOR: 'NotificationSelector' } as const;

type NotificationSelectorParams = {
  notificationId: number;
  title?: string;
  buttonText?: string;
  /** Called when this notification closes, so that the next push notification can open. */
  clearNotification?: () => void;
};
export type NotificationsParams = { NotificationSelector: NotificationSelectorParams };

/** The routes of the notifications tab's own stack. */
export const NotificationListRoute = { INDEX: 'NotificationListIndex' } as const;
