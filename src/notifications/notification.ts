/** Year, month from 1, day, and optionally the time to the millisecond, as New York's clocks show. */
type ServiceDate = number[];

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
