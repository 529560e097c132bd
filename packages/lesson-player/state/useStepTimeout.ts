import { useCallback, useLayoutEffect, useRef } from 'react';
import { useActivityContext } from './useActivity';

/**
 * Returns a `setTimeout` whose timers are canceled when the student leaves the step or the slide. Each call
 * returns a function that cancels its timer.
 */
export const useStepTimeout = () => {
  const { visit, currentStepIndex } = useActivityContext();
  const pending = useRef(new Set<ReturnType<typeof setTimeout>>());

  useLayoutEffect(() => {
    const timers = pending.current;
    return () => {
      timers.forEach(clearTimeout);
      timers.clear();
    };
  }, [visit, currentStepIndex]);

  return useCallback((ms: number, action: () => void) => {
    const timer = setTimeout(() => {
      pending.current.delete(timer);
      action();
    }, ms);
    pending.current.add(timer);
    return () => {
      clearTimeout(timer);
      pending.current.delete(timer);
    };
  }, []);
};
