import type { ServiceDate } from './service-date';

export type UserNotification = {
  id: number;
  type: string;
  title: string;
  /** HTML. */
  notification: string;
  createdDate: ServiceDate;
  readDate?: ServiceDate | null;
  deleteFlag: boolean;
};
