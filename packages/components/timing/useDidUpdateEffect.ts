import {
  useEffect,
  useLayoutEffect,
  useRef,
  type DependencyList,
  type EffectCallback,
} from 'react';

/** An effect that only runs when its dependencies change, not after the first render. */
export const useDidUpdateEffect = (effect: EffectCallback, dependencies: DependencyList) => {
  const isFirst = useRef(true);
  // A layout effect, so that `effect` can update the state before the student sees the change.
  useLayoutEffect(() => {
    if (!isFirst.current) return effect();
    isFirst.current = false;
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller names them
  }, dependencies);
  // Resets the flag on unmount, because StrictMode mounts everything twice in development.
  useEffect(
    () => () => {
      isFirst.current = true;
    },
    [],
  );
};
