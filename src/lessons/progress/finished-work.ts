import { claimFromOtherTabs, reportError, storage } from '@talkvane/platform';
import { atom } from 'jotai';
import type { LessonType } from '../course-lesson';

/**
 * Lessons and practice that a student has finished and the school doesn't know of yet. They are kept
 * on the device, so that neither a closed app nor a lost connection takes them away.
 */
export type FinishedWork = {
  id: number | string;
  type: LessonType | 'Practice';
  /** How long practice took. */
  seconds?: number;
  /** The first time, if it was finished more than once. */
  finishedAt?: number;
};

/** The query that reports them later; it holds how many are left. */
export const unsentWorkKey = (personId?: number) => ['unsent-work', personId];

const nameOf = (personId: number, { id, type }: FinishedWork) =>
  `finished/${personId}/${type === 'Practice' ? 'practice' : 'lesson'}/${id}`;
const keyOf = (personId: number) => `finishedLessons-${personId}`;

/** The practice item that was reported last without its carousel. */
export const lateReportAtom = atom<{ id: number | string }>();

const isSame = (one: FinishedWork) => (other: FinishedWork) => nameOf(0, one) === nameOf(0, other);

const read = async (personId: number): Promise<FinishedWork[]> => {
  try {
    const list: unknown = JSON.parse((await storage.getItem(keyOf(personId))) ?? '[]');
    return Array.isArray(list) ? list : [];
  } catch (error) {
    reportError(error);
    return [];
  }
};

let lastChange: Promise<unknown> = Promise.resolve();
const change = (personId: number, edit: (list: FinishedWork[]) => FinishedWork[]) => {
  lastChange = lastChange
    .then(async () => {
      const list = edit(await read(personId));
      if (list.length) await storage.setItem(keyOf(personId), JSON.stringify(list));
      else await storage.removeItem(keyOf(personId));
    })
    .catch(reportError);
  return lastChange;
};

/** What this page will report, or is reporting, with the way to leave it to other tabs. */
const inHand = new Map<string, ReturnType<typeof claimFromOtherTabs>>();

const takeInHand = (name: string) => {
  const claim = inHand.get(name) ?? claimFromOtherTabs(name);
  inHand.set(name, claim);
  return claim;
};
const putDown = async (name: string) => {
  const claim = inHand.get(name);
  inHand.delete(name);
  (await claim)?.();
};

export const finishedWork = {
  /** Whoever keeps a piece of work takes on to report it. */
  keep: (personId: number, work: FinishedWork) => {
    void takeInHand(nameOf(personId, work));
    void change(personId, (list) =>
      list.some(isSame(work)) ? list : [...list, { finishedAt: Date.now(), ...work }],
    );
  },
  /** The report failed: the next attempt is anyone's. */
  release: (personId: number, work: FinishedWork) => putDown(nameOf(personId, work)),
  /** The school has answered, or will never take it. */
  forget: async (personId: number, work: FinishedWork) => {
    await change(personId, (list) => list.filter((one) => !isSame(work)(one)));
    await putDown(nameOf(personId, work));
  },
  /** The time since the work was finished. */
  age: async (personId: number, work: FinishedWork) => {
    await lastChange;
    return Date.now() - ((await read(personId)).find(isSame(work))?.finishedAt ?? 0);
  },
  /** The work that nobody on this page is reporting. */
  waiting: async (personId: number) => {
    await lastChange;
    return (await read(personId)).filter((work) => !inHand.has(nameOf(personId, work)));
  },
  /** Takes on to report what waits, unless another tab is at it or has just done it. */
  resume: async (personId: number, work: FinishedWork) => {
    const name = nameOf(personId, work);
    const isOurs = !!(await takeInHand(name));
    if (isOurs && (await read(personId)).some(isSame(work))) return true;
    await putDown(name);
    return false;
  },
};
