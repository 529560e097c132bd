import { Children, startTransition, useEffect, useState, type ReactNode } from 'react';

const PAUSE_MS = 100;

/** Mounts its children one after the other, so that the app can respond to presses in between. */
export const RenderProgressively = ({ children }: { children: ReactNode }) => {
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
