import { useEffect } from 'react';
import { AppState } from 'react-native';

/** Open system dialogs and pickers. They delay updates, and closing one isn't a return to the app. */
const openDialogs = new Set<unknown>();
/** Open players and unfinished work. They delay updates too, but the student can leave the app meanwhile. */
const unfinished = new Set<unknown>();

const trackUntilSettled = <Answer>(held: Set<unknown>, closed: Promise<Answer>) => {
  held.add(closed);
  const end = () => void held.delete(closed);
  closed.then(end, end);
  return closed;
};

/** Whether a system dialog or a picker that the app has opened is on screen. */
export const isDialogOpen = () => openDialogs.size > 0;

export const mustDeferUpdates = () => isDialogOpen() || unfinished.size > 0;

/**
 * Marks a system dialog or a picker as open until `closed` settles, because Android reports it as if the
 * student had left the app.
 */
export const trackDialog = <Answer>(closed: Promise<Answer>) =>
  trackUntilSettled(openDialogs, closed);

/** Marks a native player as open until the app is active again, because players don't report closing. */
export const trackUntilReturn = () =>
  trackUntilSettled(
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
 * Marks work that a restart of the code would lose. An update then waits until the student returns to the app
 * with no such work open.
 */
export const useDeferUpdates = (isUnderWay = true) =>
  useEffect(() => {
    if (!isUnderWay) return;
    const work = {};
    unfinished.add(work);
    return () => void unfinished.delete(work);
  }, [isUnderWay]);
