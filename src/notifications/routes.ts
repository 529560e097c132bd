export const NotificationsRoute = { NOTIFICATION_SELECTOR: 'NotificationSelector' } as const;

type NotificationSelectorParams = {
  notificationId: number;
  title?: string;
  buttonText?: string;
  /** Lets the next push notification open. Called when this notification closes. */
  clearNotification?: () => void;
};
export type NotificationsParams = { NotificationSelector: NotificationSelectorParams };

/** The routes of the notifications tab's own stack. */
export const NotificationListRoute = { INDEX: 'NotificationListIndex' } as const;
