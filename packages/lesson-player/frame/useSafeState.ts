import { useCallback, useLayoutEffect, useRef, useState } from 'react';

/** A state that ignores what is set before its owner shows or after it has gone. */
export const useSafeState = <T>(initial: T | (() => T)) => {
  const [value, setValue] = useState(initial);
  const isMounted = useRef(false);
  useLayoutEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  const setSafely = useCallback((next: T | ((before: T) => T)) => {
    if (isMounted.current) setValue(next);
  }, []);
  return [value, setSafely] as const;
};
