import { useEffect, useRef } from 'react';
import { useLatest } from '@talkvane/utils';
import type { SoundControls } from './useSound';

const PAUSE_MS = 700;
/** Whoever can't have the sound for so long goes on without it. */
const PATIENCE_MS = 20_000;

/**
 * Tells the owner of a player, after a short pause, that the sound has come to its end, or that it
 * can't be had, which counts as heard unless the owner wants it otherwise.
 */
export const useReproduced = (
  { url, status, sliderValue }: SoundControls,
  onReproduce?: () => void,
  onMiss = onReproduce,
) => {
  const latest = useLatest(onReproduce);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The length of some sounds is never known, and so neither is how much of it is left.
  const isAtEnd = sliderValue === 1 || !!status.didJustFinish;

  useEffect(() => {
    // The sound has gone back to its start long before the pause is over.
    if (isAtEnd && latest.current) timer.current = setTimeout(latest.current, PAUSE_MS);
  }, [isAtEnd, latest]);
  useEffect(() => () => clearTimeout(timer.current), []);

  const { isLoaded } = status;
  const miss = useLatest(onMiss);
  useEffect(() => {
    if (isLoaded) return;
    const patience = setTimeout(() => miss.current?.(), url ? PATIENCE_MS : 0);
    return () => clearTimeout(patience);
  }, [url, isLoaded, miss]);
};
