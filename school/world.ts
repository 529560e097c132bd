import { createDevice } from './seed/device';
import { createNotifications } from './seed/notifications';
import { createStudents } from './seed/students';

export type { Student } from './seed/students';

/** All that one environment of the school knows. It lives in memory and starts from the seed. */
export type World = ReturnType<typeof createWorld>;

export const createWorld = (password: string) => ({
  device: createDevice(),
  students: createStudents(password),
  notifications: createNotifications(),
  /** Refresh tokens that were handed out, with the student they renew. */
  renewals: new Map<string, number>(),
});
