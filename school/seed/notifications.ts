import { subHours } from 'date-fns';
import { wallTime } from '../classes/wall-time';
import { tips } from './tips';

export type Notification = {
  id: number;
  personId: number;
  type: string;
  title: string;
  notification: string;
  /** A date as `[year, month, day, hour, minute]` in the school's time zone, with months from 1. */
  createdDate: number[];
  readDate?: number[];
  deleteFlag: boolean;
  /** The next five fields describe a live class that the student can join. */
  liveClassScheduleId?: number;
  courseThumbnail?: string;
  classTitle?: string;
  courseDescription?: string;
  nlsTitle?: string;
  /** The class that a survey is about. */
  liveSessionId?: number;
  /** The points and badges that were earned. Badges are separated by commas. */
  points?: number;
  badges?: string;
  feedbackResponseId?: number;
  /** The course level of the test, for invitations to a mid-level test. */
  levelId?: number;
};

type Given = Partial<Notification> & { isRead?: boolean };

export const createNotifications = (now = new Date()): Notification[] => {
  let id = 5000;
  const write = (
    personId: number,
    hoursAgo: number,
    title: string,
    text: string,
    { isRead = false, ...more }: Given = {},
  ): Notification => ({
    id: (id += 1),
    personId,
    type: 'GenericNotification',
    title,
    notification: text && `<p>${text}</p>`,
    createdDate: wallTime(subHours(now, hoursAgo)),
    deleteFlag: false,
    ...(isRead && { readDate: wallTime(subHours(now, hoursAgo - 1)) }),
    ...more,
  });
  const read = { isRead: true };

  return [
    write(1001, 700, 'Welcome to Talkvane', 'We are happy to have you here.', read),
    write(1001, 520, 'New idioms', 'Three fresh idioms wait for you in <b>Practice</b>.'),
    write(1001, 410, 'Your streak', 'Five days in a row. Keep going!'),
    write(1001, 300, 'Live classes', 'More evening classes from Monday on.'),
    write(1003, 600, 'Hoş geldin', 'Aramıza katıldığın için çok mutluyuz.'),

    write(1001, 220, 'A class could not take place', '', {
      type: 'LiveClassDeniedNotification',
      isRead: true,
    }),
    write(1001, 98, 'Your teacher has answered', 'Tessa wrote about your last class.', {
      type: 'TeacherFeedbackNotification',
      feedbackResponseId: 7001,
    }),
    write(1001, 50, 'How much do you know by now?', 'A short test will tell you.', {
      type: 'MidLevelTestNotification',
      levelId: 2,
    }),
    write(1001, 26, 'You have earned a badge', '', {
      type: 'GamificationNotification',
      points: 40,
      badges: 'unit-finisher',
    }),
    write(1001, 2, 'How was your class?', 'Two taps help us to make it better.', {
      type: 'LiveClassSurveyNotification',
      liveSessionId: 8001,
      points: 50,
      badges: 'lesson-learned',
    }),

    write(1003, 30, 'Öğretmenin cevap yazdı', 'Son dersin hakkında birkaç satır.', {
      type: 'TeacherFeedbackNotification',
      feedbackResponseId: 7003,
    }),
    write(1003, 5, 'Dersin nasıldı?', 'İki dokunuş bize yeter.', {
      type: 'LiveClassSurveyNotification',
      liveSessionId: 8003,
    }),

    write(1004, 40, 'Your class has started', 'Come in!', {
      type: 'LiveClassNotification',
      liveClassScheduleId: 1,
      classTitle: 'Small talk at work',
      courseDescription: 'Begin a conversation by the coffee machine, and end it kindly.',
      nlsTitle: 'studybundle.liveClasses.joinMessage',
    }),
    write(1004, 9, 'New idioms', 'Three fresh idioms wait for you in <b>Practice</b>.'),

    write(1008, 60, 'Aula cancelada', '', { type: 'LiveClassDeniedNotification' }),
    write(1008, 12, 'Como foi a sua aula?', 'Dois toques já ajudam.', {
      type: 'LiveClassSurveyNotification',
      liveSessionId: 8008,
      points: 60,
    }),
    write(1008, 3, 'Metade do nível já foi', 'Veja o quanto você avançou.', {
      type: 'MidLevelTestNotification',
      levelId: 2,
    }),

    // Omar has more notifications than the app loads at once.
    ...tips.map(([title, text], index) =>
      write(1007, 24 * (45 - index), title, text, { isRead: index < 36 }),
    ),
    write(1007, 20, 'Your invoice is ready', 'Northwind Foods pays for you: nothing to do.', {
      type: 'PaymentNotification',
    }),
    write(1007, 1, 'How was your class?', '', {
      type: 'LiveClassSurveyNotification',
      liveSessionId: 8007,
    }),
  ];
};
