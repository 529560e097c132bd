import { useEffect } from 'react';
import { AppState } from 'react-native';

const covers = new Set<unknown>();
/** Open players and unfinished work: like covers they hold newer code back, but the student is there. */
const unfinished = new Set<unknown>();

const hold = <Answer>(held: Set<unknown>, closed: Promise<Answer>) => {
  held.add(closed);
  const end = () => void held.delete(closed);
  closed.then(end, end);
  return closed;
};

/** Whether a question or a picker of the app's own is open. */
export const isAsking = () => covers.size > 0;

export const isCovered = () => isAsking() || unfinished.size > 0;

/**
 * For questions and pickers over the app, until `closed` settles. Android tells of each as if the
 * student had left.
 */
export const coverApp = <Answer>(closed: Promise<Answer>) => hold(covers, closed);

/** For players that don't tell when they close. The student may well leave from them. */
export const coverUntilReturn = () =>
  hold(
    unfinished,
    new Promise<void>((resolve) => {
      const changes = AppState.addEventListener('change', (state) => {
        if (state !== 'active') return;
        changes.remove();
        resolve();
      });
    }),
  );

/**
 * For work that a restart of the code would take away. Newer code waits until the student comes
 * back without any.
 */
export const useUnfinished = (isUnderWay = true) =>
  useEffect(() => {
    if (!isUnderWay) return;
    const work = {};
    unfinished.add(work);
    return () => void unfinished.delete(work);
  }, [isUnderWay]);
