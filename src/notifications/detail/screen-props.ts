import type { UserNotification } from '../notification';

export type NotificationScreenProps = {
  notification: UserNotification;
  /** The title, from the list or the push; a key, or the words themselves. */
  title: string;
  buttonText?: string;
  deleteNotification: (closeAfter?: boolean) => Promise<unknown>;
  /** Leads back to where the student was, whatever lies on top by then. */
  close: () => void;
};
