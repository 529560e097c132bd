import { useEffect, useRef, type DependencyList } from 'react';
import { AppState } from 'react-native';
import { isCovered } from '../cover';

/**
 * Calls back each time the student returns to the app, and on mount when asked to. `wasCovered` is
 * set after a question or a picker of the app's own, for which nobody has left.
 */
export const useOnAppResume = (
  callback: (wasCovered: boolean) => void,
  dependencies: DependencyList = [],
  runOnMount = false,
) => {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });

  useEffect(() => {
    if (runOnMount) latest.current(false);
    let wasCovered = false;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') latest.current(wasCovered);
      // Android has closed it by the time that the app is active again.
      else wasCovered = isCovered();
    });
    return () => subscription.remove();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller's
  }, dependencies);
};
