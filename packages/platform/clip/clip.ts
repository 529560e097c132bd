import { createAudioPlayer } from 'expo-audio';
import { REPORT_EVERY_MS, toMillis, type OpenClip } from './contract';

export const openClip: OpenClip = (url, onStatus) => {
  const player = createAudioPlayer({ uri: url }, { updateInterval: REPORT_EVERY_MS });
  /** What the player still says after its end, or on its way to another place, is out of date. */
  let isAtEnd = false;
  let seeks = 0;

  const ears = player.addListener('playbackStatusUpdate', (status) => {
    if (status.error) return onStatus({ isLoaded: false, error: status.error });
    if (isAtEnd || seeks) return;
    isAtEnd = status.didJustFinish;
    const durationMillis = toMillis(status.duration) || undefined;
    onStatus({
      isLoaded: status.isLoaded,
      isPlaying: status.playing && !isAtEnd,
      positionMillis: isAtEnd ? durationMillis : toMillis(status.currentTime),
      durationMillis,
      didJustFinish: isAtEnd,
    });
  });

  return {
    play: () => player.play(),
    pause: () => player.pause(),
    seek: async (positionMillis) => {
      seeks++;
      // The next report tells where the player is, whether or not it got there.
      await player.seekTo(positionMillis / 1000).catch(() => {});
      seeks--;
      isAtEnd = false;
    },
    setRate: (rate) => {
      player.shouldCorrectPitch = true;
      player.setPlaybackRate(rate, 'high');
    },
    close: () => {
      ears.remove();
      player.remove();
    },
  };
};
