import { useEffect, useEffectEvent, useRef, useState } from 'react';

type Closing = { addListener: (event: 'beforeRemove', tell: () => void) => () => void };

/** How an activity tells the home screen whether it was finished, and the seconds it took. */
export type ReportActivityProgress = (completed: boolean, seconds: number) => unknown;

/**
 * Times a stay from the student's first step to the last one. The report goes out once, when
 * `closing` goes; a student who never began leaves none.
 */
export const useTimeOnTask = (closing: Closing | undefined, report?: ReportActivityProgress) => {
  const [startTime, setStartTime] = useState<number>();
  const [completedTime, setCompletedTime] = useState<number>();
  const isReported = useRef(false);

  const leave = useEffectEvent(() => {
    if (startTime === undefined || isReported.current) return;
    isReported.current = true;
    const seconds = ((completedTime ?? Date.now()) - startTime) / 1000;
    report?.(completedTime !== undefined, seconds);
  });
  useEffect(() => closing?.addListener('beforeRemove', () => leave()), [closing]);
  // The browser's way back can take a whole stack along without a word to its screens.
  useEffect(() => () => leave(), []);
  return {
    isStarted: startTime !== undefined,
    isCompleted: completedTime !== undefined,
    start: () => setStartTime((time) => time ?? Date.now()),
    complete: () => setCompletedTime((time) => time ?? Date.now()),
  };
};
