import { coursesAt } from '../seed/live-classes';

/**
 * Classes begin every ten minutes and last for six, so that a whole one can be watched. The sign-up
 * closes three minutes before.
 */
const SLOT_MS = 10 * 60_000;
const CLASS_MS = 6 * 60_000;
const CLOSED_MS = 3 * 60_000;

/** The first slot that students can still sign up for. */
export const openSlot = (now: number) => Math.floor((now + CLOSED_MS) / SLOT_MS) + 1;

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
