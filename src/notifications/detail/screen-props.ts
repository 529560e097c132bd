import type { UserNotification } from '../notification';

export type NotificationScreenProps = {
  notification: UserNotification;
  /** The title from the list or the push notification: a translation key or plain text. */
  title: string;
  buttonText?: string;
  deleteNotification: (closeAfter?: boolean) => Promise<unknown>;
  /** Closes this notification only, even if another screen has opened above it. */
  close: () => void;
};
