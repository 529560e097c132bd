import { reportError, storage } from '@talkvane/platform';
import type { LessonType } from '../course-lesson';

/**
 * Lessons that a student has finished and the school doesn't know of yet. They are kept on the
 * device, so that neither a closed tab nor a lost connection takes them away.
 */
type FinishedLesson = { id: number; type: LessonType };

/** The query that reports them later; it holds how many are left. */
export const unsentLessonsKey = (personId?: number) => ['unsent-lessons', personId];

/** Those that a screen of this page will report, or is reporting. */
const inHand = new Set<string>();
const nameOf = (personId: number, lessonId: number) => `${personId}/${lessonId}`;
const keyOf = (personId: number) => `finishedLessons-${personId}`;

const read = async (personId: number): Promise<FinishedLesson[]> => {
  try {
    const list: unknown = JSON.parse((await storage.getItem(keyOf(personId))) ?? '[]');
    return Array.isArray(list) ? list : [];
  } catch (error) {
    reportError(error);
    return [];
  }
};

let lastChange: Promise<unknown> = Promise.resolve();
const change = (personId: number, edit: (list: FinishedLesson[]) => FinishedLesson[]) => {
  lastChange = lastChange
    .then(async () => {
      const list = edit(await read(personId));
      if (list.length) await storage.setItem(keyOf(personId), JSON.stringify(list));
      else await storage.removeItem(keyOf(personId));
    })
    .catch(reportError);
};

export const finishedLessons = {
  /** Whoever keeps a lesson takes on to report it. */
  keep: (personId: number, lesson: FinishedLesson) => {
    inHand.add(nameOf(personId, lesson.id));
    change(personId, (list) => [...list.filter(({ id }) => id !== lesson.id), lesson]);
  },
  /** The report failed: the next attempt is anyone's. */
  release: (personId: number, lessonId: number) => {
    inHand.delete(nameOf(personId, lessonId));
  },
  /** The school has answered, or will never take it. */
  forget: (personId: number, lessonId: number) => {
    change(personId, (list) => list.filter(({ id }) => id !== lessonId));
    inHand.delete(nameOf(personId, lessonId));
  },
  /** Those that nobody is reporting. */
  waiting: async (personId: number) => {
    await lastChange;
    return (await read(personId)).filter(({ id }) => !inHand.has(nameOf(personId, id)));
  },
};
