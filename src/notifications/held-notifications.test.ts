import {
  changeNotifications,
  noNotifications,
  PAGE_SIZE,
  type HeldNotifications,
  type NotificationChange,
} from './held-notifications';
import type { UserNotification } from './notification';

const rows = (first: number, count = PAGE_SIZE) =>
  Array.from({ length: count }, (_, index) => ({ id: first + index }) as UserNotification);
const page = (currentPage: number, first: number, count?: number): NotificationChange => ({
  type: 'arrived',
  answer: {
    currentPage,
    notifications: rows(first, count),
    pages: 3,
    notificationCount: 45,
    unreadCount: 9,
  },
});
const after = (...changes: NotificationChange[]): HeldNotifications =>
  changes.reduce(changeNotifications, noNotifications);
const idsOf = ({ notifications }: HeldNotifications) => notifications.map(({ id }) => id);
const upTo = (last: number) => Array.from({ length: last }, (_, index) => index + 1);

test('pages follow each other, and the first replaces all', () => {
  expect(idsOf(after(page(1, 1), page(2, 21), page(3, 41, 5)))).toEqual(upTo(45));
  expect(idsOf(after(page(1, 1), page(2, 21), page(1, 1)))).toEqual(upTo(20));
});

test('a row that new ones pushed onto the next page shows once', () => {
  expect(idsOf(after(page(1, 1), page(2, 20)))).toEqual(upTo(39));
});

test('after a deletion the same page closes the gap that it left', () => {
  const held = after(page(1, 1), { type: 'deleted', id: 3 });
  expect(held).toMatchObject({ hasGap: true, unreadCount: 9 });
  const closed = changeNotifications(held, {
    ...page(1, 1),
    answer: { ...(page(1, 1) as { answer: object }).answer, notifications: rows(4) },
  } as NotificationChange);
  expect(closed).toMatchObject({ hasGap: false, notifications: rows(4) });
});

test('after a deletion the page that lost a row is asked for, not one that failed behind it', () => {
  const deleted: NotificationChange = { type: 'deleted', id: 3 };
  const failed: NotificationChange[] = [{ type: 'asked', page: 2 }, { type: 'failed' }];
  expect(after(page(1, 1), ...failed, deleted).page).toBe(1);
  expect(after(page(1, 1), { type: 'asked', page: 2 }, page(2, 21), deleted).page).toBe(2);
});

test('reading counts once, and only for what is held', () => {
  const read = (id: number): NotificationChange => ({ type: 'read', id, date: [2026, 1, 2] });
  expect(after(page(1, 1), read(2), read(2)).unreadCount).toBe(8);
  expect(after(page(1, 1), read(99)).unreadCount).toBe(9);
});

test('a poll with nothing new changes nothing, any other offers the new list', () => {
  const held = after(page(1, 1));
  expect(changeNotifications(held, { type: 'polled', unreadCount: 9 })).toBe(held);
  expect(changeNotifications(held, { type: 'polled', unreadCount: 8 })).toMatchObject({
    unreadCount: 8,
    needsUpdate: true,
  });
});
