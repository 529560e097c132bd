import { wallTime } from './classes/wall-time';
import { messagesIn } from './messages';
import type { Notification } from './seed/notifications';
import type { Database, Student } from './database';

/** Finds the student's invitation to the mid-level test of a level, unless it was deleted. */
export const midLevelInvitation = (
  { notifications }: Database,
  { id }: Pick<Student, 'id'>,
  levelNum: number,
) =>
  notifications.find(
    ({ type, personId, levelId, deleteFlag }) =>
      type === 'MidLevelTestNotification' && personId === id && levelId === levelNum && !deleteFlag,
  );

/** Adds a notification for the student, and returns its id. `school.<key>.title` is the title's key. */
export const notify = (
  { notifications }: Database,
  { id: personId, preferredLang }: Pick<Student, 'id' | 'preferredLang'>,
  at: number,
  key: string,
  more: Pick<Notification, 'type'> & Partial<Notification>,
) => {
  const id = Math.max(0, ...notifications.map((one) => one.id)) + 1;
  notifications.push({
    id,
    personId,
    title: messagesIn(preferredLang)[`school.${key}.title`],
    notification: '',
    createdDate: wallTime(at),
    deleteFlag: false,
    ...more,
  });
  return id;
};
