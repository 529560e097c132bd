import { useCallback, useRef, useState } from 'react';
import { useLatest } from './steady';

/**
 * One call at a time: while the promise of `action` is open, further calls do nothing.
 * `const [send, isSending] = useOnce(() => FeedbackService.send(text));`
 */
export const useOnce = <Args extends unknown[], Result>(
  action: (...args: Args) => Result | Promise<Result>,
) => {
  const latest = useLatest(action);
  // A second press can come before React has drawn that the first is under way.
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
