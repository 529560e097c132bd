import { Children, startTransition, useEffect, useState, type ReactNode } from 'react';

const PAUSE_MS = 100;

/** Draws what lies out of sight part by part, so that a press in between is heard at once. */
export const InTurn = ({ children }: { children: ReactNode }) => {
  const parts = Children.toArray(children);
  const [count, setCount] = useState(1);
  const isComplete = count >= parts.length;
  useEffect(() => {
    if (isComplete) return;
    const timer = setTimeout(() => startTransition(() => setCount(count + 1)), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [count, isComplete]);
  return parts.slice(0, count);
};
