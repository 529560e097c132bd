import {
  useEffect,
  useLayoutEffect,
  useRef,
  type DependencyList,
  type EffectCallback,
} from 'react';

/** An effect for changes only: the first drawing doesn't run it. */
export const useDidUpdateEffect = (effect: EffectCallback, dependencies: DependencyList) => {
  const isFirst = useRef(true);
  // The effect runs before the screen shows the change, and can still correct what is drawn.
  useLayoutEffect(() => {
    if (!isFirst.current) return effect();
    isFirst.current = false;
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller names them
  }, dependencies);
  // Development mounts everything twice.
  useEffect(
    () => () => {
      isFirst.current = true;
    },
    [],
  );
};
