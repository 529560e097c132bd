import { useCallback, useLayoutEffect, useRef } from 'react';
import { useActivityContext } from './useActivity';

/**
 * Returns `later(ms, action)`, a timeout that is canceled when the student leaves the step or slide, even if
 * they return to it. Each call returns a function that cancels it sooner.
 */
export const useDelayed = () => {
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
