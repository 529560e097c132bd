import { soundAtom } from '@talkvane/atoms';
import { useStore } from 'jotai';
import { useCallback, useEffect, useState } from 'react';
import { useIsScreenFocused } from './useIsScreenFocused';

/**
 * Pauses an audio or video player when another one starts, or when another screen covers it. If `isStopped`
 * is false, the player ignores other players. Each player must call the returned function when it starts.
 * `pause` must be stable between renders.
 */
export const useExclusivePlayback = (pause: () => void, isStopped = true) => {
  const store = useStore();
  const [playerId] = useState(() => `${Math.random()}`);
  const isFocused = useIsScreenFocused();
  useEffect(() => {
    if (!isFocused) pause();
  }, [isFocused, pause]);
  useEffect(() => {
    if (!isStopped) return;
    return store.sub(soundAtom, () => {
      if (store.get(soundAtom) !== playerId) pause();
    });
  }, [store, playerId, isStopped, pause]);
  return useCallback(() => store.set(soundAtom, playerId), [store, playerId]);
};
