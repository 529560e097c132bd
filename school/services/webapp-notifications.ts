import type { Hono } from 'hono';
import { bookingOf } from '../classes/live-bookings';
import type { Notification } from '../seed/notifications';
import { httpError, studentOf, type Ctx, type Env } from '../service';
import { wallTime } from '../classes/wall-time';

/** Finds a notification, and checks that it belongs to the student, because ids are easy to guess. */
const notificationOf = (c: Ctx) => {
  const { id: personId } = studentOf(c, c.req.param('person'));
  const found = c
    .get('db')
    .notifications.find((one) => `${one.id}` === c.req.param('id') && one.personId === personId);
  if (!found) throw httpError(404, 'No such notification');
  return found;
};

/** Removes the person id, because the real school's notifications don't contain it. */
export const withoutPersonId = ({ personId, ...rest }: Notification) => rest;

export const addNotifications = (webapp: Hono<Env>) => {
  webapp.get('/notifications/:person/:page/:size/:sort', (c) => {
    const student = studentOf(c, c.req.param('person'));
    const { id } = student;
    // Updates the student's booked class, which may add notifications.
    bookingOf(c, student);
    const [page, size] = [Number(c.req.param('page')), Number(c.req.param('size'))];
    if (!(page >= 1 && size >= 1)) throw httpError(400, 'Pages begin at 1');
    const all = c
      .get('db')
      .notifications.filter((one) => one.personId === id && !one.deleteFlag)
      .sort((a, b) => b.id - a.id);
    return c.json({
      notifications: [
        'notifications',
        all.slice((page - 1) * size, page * size).map(withoutPersonId),
      ],
      pages: Math.ceil(all.length / size),
      notiCnt: all.length,
      unreadCnt: all.filter((one) => !one.readDate).length,
    });
  });

  webapp.post('/notifications/confirm/:person/:id', (c) => {
    notificationOf(c).readDate ??= wallTime(c.get('school').now());
    return c.json({ read: true });
  });

  webapp.put('/notifications/delete/:id/:person', (c) => {
    notificationOf(c).deleteFlag = true;
    return c.json({ deleted: true });
  });
};
