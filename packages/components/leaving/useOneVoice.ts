import { soundAtom } from '@talkvane/atoms';
import { useStore } from 'jotai';
import { useCallback, useEffect, useState } from 'react';
import { useIsInFront } from './useIsInFront';

/**
 * Has a voice fall silent below another screen and, unless it goes on for others, once one of them begins.
 * Gives what the voice calls when it begins itself. Keep `pause` the same from draw to draw.
 */
export const useOneVoice = (pause: () => void, isStopped = true) => {
  const cells = useStore();
  const [identity] = useState(() => `${Math.random()}`);
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) pause();
  }, [isInFront, pause]);
  useEffect(() => {
    if (!isStopped) return;
    return cells.sub(soundAtom, () => {
      if (cells.get(soundAtom) !== identity) pause();
    });
  }, [cells, identity, isStopped, pause]);
  return useCallback(() => cells.set(soundAtom, identity), [cells, identity]);
};
