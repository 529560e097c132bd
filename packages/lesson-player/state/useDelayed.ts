import { useCallback, useLayoutEffect, useRef } from 'react';
import { useActivityContext } from './useActivity';

/**
 * Gives `later(ms, action)`, for what follows an answer after a pause. It is dropped when the
 * student is elsewhere by then: at another step or slide, back at the same one, or gone. The call
 * returns a way to drop it sooner.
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
