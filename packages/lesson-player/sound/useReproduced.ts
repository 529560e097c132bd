import { useEffect, useRef } from 'react';
import { useLatest } from '@talkvane/utils';

const PAUSE_MS = 700;

/** Tells the owner of a player, after a short pause, that the sound has come to its end. */
export const useReproduced = (sliderValue: number, onReproduce?: () => void) => {
  const latest = useLatest(onReproduce);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isAtEnd = sliderValue === 1;

  useEffect(() => {
    // The sound has gone back to its start long before the pause is over.
    if (isAtEnd && latest.current) timer.current = setTimeout(latest.current, PAUSE_MS);
  }, [isAtEnd, latest]);
  useEffect(() => () => clearTimeout(timer.current), []);
};
