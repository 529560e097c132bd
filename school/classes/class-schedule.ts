import { coursesAt } from '../seed/live-classes';

/**
 * The time between the starts of two classes. Classes are frequent and short, so that developers can watch a
 * whole one.
 */
const SLOT_MS = 10 * 60_000;
const CLASS_MS = 6 * 60_000;
/**
 * The time before a class at which its sign-up closes. Has to match `signupEndWindowSeconds` in
 * src/config/hosts.ts.
 */
const SIGN_UP_CLOSED_MS = 3 * 60_000;

/**
 * Time is divided into slots of ten minutes, numbered since 1970. Returns the first slot whose classes are
 * open for sign-up.
 */
export const openSlot = (now: number) => Math.floor((now + SIGN_UP_CLOSED_MS) / SLOT_MS) + 1;

export const classesAt = (slot: number) =>
  coursesAt(slot).map((course, index) => ({
    ...course,
    id: slot * 10 + index,
    begin: slot * SLOT_MS,
    end: slot * SLOT_MS + CLASS_MS,
  }));
export type ScheduledClass = ReturnType<typeof classesAt>[number];

export const slotOf = (classId: number) => Math.floor(classId / 10);

export const findClass = (classId: number) =>
  classesAt(slotOf(classId)).find(({ id }) => id === classId);
