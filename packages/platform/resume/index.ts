import { useEffect, useRef, type DependencyList } from 'react';
import { AppState } from 'react-native';

/** Calls back each time the student returns to the app, and on mount when asked to. */
export const useOnAppResume = (
  callback: () => void,
  dependencies: DependencyList = [],
  runOnMount = false,
) => {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });

  useEffect(() => {
    if (runOnMount) latest.current();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') latest.current();
    });
    return () => subscription.remove();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller's
  }, dependencies);
};
