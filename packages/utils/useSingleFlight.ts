import { useCallback, useRef, useState } from 'react';
import { useLatest } from './stable';

/**
 * Prevents overlapping calls: while the promise of `action` is pending, further calls do nothing.
 * `const [send, isSending] = useSingleFlight(() => FeedbackService.send(text));`
 */
export const useSingleFlight = <Args extends unknown[], Result>(
  action: (...args: Args) => Result | Promise<Result>,
) => {
  const latest = useLatest(action);
  // A ref, because a second press can come before React has re-rendered with the new state.
  const isBusy = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  const run = useCallback(
    async (...args: Args): Promise<Result | undefined> => {
      if (isBusy.current) return undefined;
      isBusy.current = true;
      try {
        const result = latest.current(...args);
        if (!(result instanceof Promise)) return result;
        setIsRunning(true);
        return await result;
      } finally {
        isBusy.current = false;
        setIsRunning(false);
      }
    },
    [latest],
  );
  return [run, isRunning] as const;
};
