import { useLayoutEffect, useRef } from 'react';

/** The newest value for calls that come later, without making anything new when it changes. */
export const useLatest = <T>(value: T) => {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
};
