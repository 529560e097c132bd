import { useEffect, useEffectEvent, useRef } from 'react';

type Screen = { addListener: (event: 'beforeRemove', listener: () => void) => () => void };

/** Calls `onLeave` once, when `screen` is removed for good. */
export const useOnScreenRemoved = (screen: Screen | undefined, onLeave: () => void) => {
  const hasLeft = useRef(false);
  const leave = useEffectEvent(() => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    onLeave();
  });
  useEffect(() => screen?.addListener('beforeRemove', () => leave()), [screen]);
  // Also runs on unmount, because the browser's Back button can remove a whole stack without `beforeRemove`
  // events.
  useEffect(() => () => leave(), []);
};
