import { useEffect } from 'react';
import { AppState } from 'react-native';

/** Open system dialogs and pickers. They delay updates, and closing one isn't a return to the app. */
const openDialogs = new Set<unknown>();
/** Open players and unfinished work. They delay updates too, but the student can leave the app meanwhile. */
const unfinishedWork = new Set<unknown>();

const trackUntilSettled = <Result>(items: Set<unknown>, closed: Promise<Result>) => {
  items.add(closed);
  const remove = () => void items.delete(closed);
  closed.then(remove, remove);
  return closed;
};

/** Whether a system dialog or a picker that the app has opened is on screen. */
export const isDialogOpen = () => openDialogs.size > 0;

export const mustDeferUpdates = () => isDialogOpen() || unfinishedWork.size > 0;

/**
 * Marks a system dialog or a picker as open until `closed` settles, because Android reports it as if the
 * student had left the app.
 */
export const trackDialog = <Result>(closed: Promise<Result>) =>
  trackUntilSettled(openDialogs, closed);

/** Marks a native player as open until the app is active again, because players don't report closing. */
export const trackUntilReturn = () =>
  trackUntilSettled(
    unfinishedWork,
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
export const useDeferUpdates = (shouldDefer = true) =>
  useEffect(() => {
    if (!shouldDefer) return;
    const work = {};
    unfinishedWork.add(work);
    return () => void unfinishedWork.delete(work);
  }, [shouldDefer]);
