import type { ServiceDate } from '@talkvane/utils';
import type { NotificationPage, UserNotification } from './notification';

export const PAGE_SIZE = 20;

/** What the app holds of the student's notifications. */
export type HeldNotifications = {
  notifications: UserNotification[];
  /** The page last asked for. */
  page: number;
  /** How many pages there are; 0 before the first answer, and after a failure. */
  pages: number;
  loading: boolean;
  /** How many requests have brought nothing since the last that did. */
  failures: number;
  unreadCount: number;
  /** The school has something that the list doesn't show. */
  needsUpdate: boolean;
  /** A deleted row let the school's rows move up, so that one fell between two pages. */
  hasGap: boolean;
};

export const noNotifications: HeldNotifications = {
  notifications: [],
  page: 1,
  pages: 0,
  loading: false,
  failures: 0,
  unreadCount: 0,
  needsUpdate: false,
  hasGap: false,
};

export type NotificationChange =
  | { type: 'asked'; page: number }
  | { type: 'arrived'; answer: NotificationPage }
  | { type: 'failed' }
  | { type: 'reset' }
  | { type: 'polled'; unreadCount: number }
  | { type: 'read'; id: number; date: ServiceDate }
  | { type: 'deleted'; id: number };

const addPage = (
  held: UserNotification[],
  { currentPage, notifications }: Pick<NotificationPage, 'currentPage' | 'notifications'>,
) => {
  const arrived = new Set(notifications.map(({ id }) => id));
  // New ones push the others down, so that a page can begin with what the last one ended with.
  const before = held.slice(0, (currentPage - 1) * PAGE_SIZE).filter(({ id }) => !arrived.has(id));
  return [...before, ...notifications];
};

export const changeNotifications = (
  state: HeldNotifications,
  change: NotificationChange,
): HeldNotifications => {
  switch (change.type) {
    case 'asked':
      return { ...state, page: change.page, loading: true };
    case 'arrived': {
      const { answer } = change;
      return {
        ...state,
        notifications: addPage(state.notifications, answer),
        pages: answer.pages,
        unreadCount: answer.unreadCount,
        loading: false,
        failures: 0,
        hasGap: false,
      };
    }
    case 'failed':
      return { ...state, pages: 0, loading: false, failures: state.failures + 1 };
    case 'reset':
      return { ...state, needsUpdate: false };
    case 'polled':
      return change.unreadCount === state.unreadCount
        ? state
        : { ...state, unreadCount: change.unreadCount, needsUpdate: true };
    case 'read': {
      const read = state.notifications.find(({ id }) => id === change.id);
      if (!read || read.readDate) return state;
      return {
        ...state,
        notifications: state.notifications.map((one) =>
          one === read ? { ...read, readDate: change.date } : one,
        ),
        unreadCount: Math.max(0, state.unreadCount - 1),
      };
    }
    case 'deleted': {
      const notifications = state.notifications.filter(({ id }) => id !== change.id);
      if (notifications.length === state.notifications.length) return state;
      // A page that failed isn't held yet: the gap is at the end of the one before it.
      const lastHeld = Math.ceil(state.notifications.length / PAGE_SIZE);
      return { ...state, notifications, page: Math.min(state.page, lastHeld), hasGap: true };
    }
  }
};
