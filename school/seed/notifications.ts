export type Notification = {
  id: number;
  personId: number;
  type: string;
  title: string;
  notification: string;
  /** Year, month from 1, day, hour, minute; New York's clocks. */
  createdDate: number[];
  readDate?: number[];
  deleteFlag: boolean;
  /** These five come with a live class that can be joined. */
  liveClassScheduleId?: number;
  courseThumbnail?: string;
  classTitle?: string;
  courseDescription?: string;
  nlsTitle?: string;
};

export const createNotifications = (): Notification[] => {
  let id = 5000;
  const generic = (personId: number, title: string, text: string, readDate?: number[]) => ({
    id: (id += 1),
    personId,
    type: 'GenericNotification',
    title,
    notification: `<p>${text}</p>`,
    createdDate: [2025, 1, 8, 9, id % 60],
    readDate,
    deleteFlag: false,
  });
  return [
    generic(1001, 'Welcome to Talkvane', 'We are happy to have you here.', [2025, 1, 9, 8, 0]),
    generic(1001, 'New idioms', 'Three fresh idioms wait for you in <b>Practice</b>.'),
    generic(1001, 'Your streak', 'Five days in a row. Keep going!'),
    generic(1001, 'Live classes', 'More evening classes from Monday on.'),
    generic(1003, 'Hoş geldin', 'Aramıza katıldığın için çok mutluyuz.'),
  ];
};
