import { useCallback } from 'react';
import type { AudioClipSource } from '@talkvane/platform';
import { useLoadedSound } from './useLoadSound';

const QUIET = { volume: 0.4 };

/** A short sound that starts from the beginning with each `play`. Silent until it has loaded. */
export const useSimpleSound = (source?: AudioClipSource, enabled = true) => {
  const sound = useLoadedSound(source, QUIET);
  const play = useCallback(async () => {
    if (!enabled) return;
    sound.current?.seek(0);
    await sound.current?.play();
  }, [sound, enabled]);
  return { play };
};
