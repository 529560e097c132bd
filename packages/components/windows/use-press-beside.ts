import { useEffect, useRef } from 'react';

const DOUBLE_PRESS_MS = 500;

/** Closes a window by a press beside it, but not by the second of two quick ones that opened it. */
export const usePressBeside = (isOpen: boolean, close: () => void) => {
  const openedAt = useRef(0);
  useEffect(() => {
    if (isOpen) openedAt.current = Date.now();
  }, [isOpen]);
  return () => {
    if (Date.now() - openedAt.current > DOUBLE_PRESS_MS) close();
  };
};
