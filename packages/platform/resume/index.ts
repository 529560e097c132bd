import { useEffect, useEffectEvent, type DependencyList } from 'react';
import { AppState } from 'react-native';
import { isAsking } from '../cover';

/**
 * Calls back each time the student returns to the app, and on mount when asked to. `wasAsked` is
 * set after a question or a picker of the app's own, for which nobody has left.
 */
export const useOnAppResume = (
  callback: (wasAsked: boolean) => void,
  dependencies: DependencyList = [],
  runOnMount = false,
) => {
  const resume = useEffectEvent(callback);
  useEffect(() => {
    if (runOnMount) resume(false);
    let wasAsked = false;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') resume(wasAsked);
      // Android has closed the question by the time that the app is active again.
      else wasAsked = isAsking();
    });
    return () => subscription.remove();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller's
  }, dependencies);
};
