import { useCallback, useEffect } from 'react';
import { useAudioPlayer, type AudioSource } from 'expo-audio';

const VOLUME = 0.4;

/** A short sound that starts from its beginning at each `play`; until it has loaded it is silent. */
export const useSimpleSound = (sound: AudioSource, enabled = true) => {
  const player = useAudioPlayer(sound);
  useEffect(() => {
    // eslint-disable-next-line react-hooks/immutability -- a player's settings are its properties
    player.volume = VOLUME;
  }, [player]);
  const play = useCallback(async () => {
    if (!enabled) return;
    try {
      if (!player.isLoaded) return;
      await player.seekTo(0);
      player.play();
    } catch {
      // The screen has closed meanwhile, and its player with it.
    }
  }, [player, enabled]);
  return { play };
};
