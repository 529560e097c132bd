import { useCallback } from 'react';
import type { ClipSource } from '@talkvane/platform';
import { useHeldSound } from './useLoadSound';

const QUIET = { volume: 0.4 };

/** A short sound that starts from its beginning at each `play`; until it has loaded it is silent. */
export const useSimpleSound = (source?: ClipSource, enabled = true) => {
  const sound = useHeldSound(source, QUIET);
  const play = useCallback(async () => {
    if (!enabled) return;
    sound.current?.seek(0);
    await sound.current?.play();
  }, [sound, enabled]);
  return { play };
};
