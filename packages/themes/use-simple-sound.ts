import { useCallback } from 'react';
import { useAudioPlayer, type AudioSource } from 'expo-audio';

/** A short sound that starts from its beginning at each `play`. */
export const useSimpleSound = (sound: AudioSource, enabled: boolean) => {
  const player = useAudioPlayer(enabled ? sound : null);
  const play = useCallback(async () => {
    if (!enabled) return;
    await player.seekTo(0);
    player.play();
  }, [player, enabled]);
  return { play };
};
