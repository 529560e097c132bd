import { useUnfinished } from '@talkvane/platform';
import { useState } from 'react';
import { useLeaving } from '../../ui';

/** How an activity tells the home screen whether it was finished, and the seconds it took. */
export type ReportActivityProgress = (completed: boolean, seconds: number) => unknown;

/**
 * Times a stay from the student's first step to the last one. The report goes out once, when
 * `closing` goes; a student who never began leaves none.
 */
export const useTimeOnTask = (
  closing: Parameters<typeof useLeaving>[0],
  report?: ReportActivityProgress,
) => {
  const [startTime, setStartTime] = useState<number>();
  const [completedTime, setCompletedTime] = useState<number>();

  useUnfinished(startTime !== undefined);
  useLeaving(closing, () => {
    if (startTime === undefined) return;
    const seconds = ((completedTime ?? Date.now()) - startTime) / 1000;
    report?.(completedTime !== undefined, seconds);
  });
  return {
    isStarted: startTime !== undefined,
    isCompleted: completedTime !== undefined,
    start: () => setStartTime((time) => time ?? Date.now()),
    complete: () => setCompletedTime((time) => time ?? Date.now()),
  };
};
