import { useCallback, useLayoutEffect, useRef, useState } from 'react';

/** State for answers that can come late: once the component has gone, they change nothing. */
export const useSafeState = <T>(initial: T | (() => T)) => {
  const [value, setValue] = useState(initial);
  const isMounted = useRef(false);
  useLayoutEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  const setSafely = useCallback<typeof setValue>((next) => {
    if (isMounted.current) setValue(next);
  }, []);
  return [value, setSafely] as const;
};
