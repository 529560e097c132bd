import { useEffect, useRef } from 'react';
import { useLatest } from '@talkvane/utils';
import type { SoundControls } from './useSound';

const DELAY_MS = 700;
/** If a sound doesn't load within this time, the student can continue without it. */
const LOAD_TIMEOUT_MS = 20_000;

/**
 * Calls `onReproduce` shortly after the sound has ended, and `onLoadFailed` if it fails to load. Without
 * `onLoadFailed`, calls `onReproduce` in both cases, so that the student can continue.
 */
export const useOnSoundEnd = (
  { url, status, sliderValue }: SoundControls,
  onReproduce?: () => void,
  onLoadFailed = onReproduce,
) => {
  const latest = useLatest(onReproduce);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // `didJustFinish` is needed for sounds of unknown duration, because their `sliderValue` never reaches 1.
  const isAtEnd = sliderValue === 1 || !!status.didJustFinish;

  useEffect(() => {
    // No cleanup: the sound rewinds at its end, which changes `isAtEnd`. A cleanup would then cancel the timer.
    if (isAtEnd && latest.current) timer.current = setTimeout(latest.current, DELAY_MS);
  }, [isAtEnd, latest]);
  useEffect(() => () => clearTimeout(timer.current), []);

  const { isLoaded } = status;
  const latestOnLoadFailed = useLatest(onLoadFailed);
  useEffect(() => {
    if (isLoaded) return;
    const timeout = setTimeout(() => latestOnLoadFailed.current?.(), url ? LOAD_TIMEOUT_MS : 0);
    return () => clearTimeout(timeout);
  }, [url, isLoaded, latestOnLoadFailed]);
};
