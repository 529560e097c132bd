import { createAudioPlayer } from 'expo-audio';
import { REPORT_EVERY_MS, toMillis, type OpenClip } from './contract';

export const openClip: OpenClip = (source, onStatus, { volume = 1 } = {}) => {
  const player = createAudioPlayer(typeof source === 'string' ? { uri: source } : source, {
    updateInterval: REPORT_EVERY_MS,
  });
  player.volume = volume;
  /** What the player still says after its end, or on its way to another place, is out of date. */
  let isAtEnd = false;
  let seeks = 0;
  let isClosed = false;

  const report = (didJustFinish = false) => {
    const durationMillis = toMillis(player.duration) || undefined;
    onStatus({
      isLoaded: player.isLoaded,
      isPlaying: player.playing && !didJustFinish,
      positionMillis: didJustFinish ? durationMillis : toMillis(player.currentTime),
      durationMillis,
      didJustFinish,
    });
  };
  const ears = player.addListener('playbackStatusUpdate', ({ error, didJustFinish }) => {
    if (error) return onStatus({ isLoaded: false, error });
    if (isAtEnd || seeks) return;
    isAtEnd = didJustFinish;
    report(didJustFinish);
  });

  const seek = async (positionMillis: number) => {
    seeks++;
    // The report tells where the player is, whether or not it got there.
    await player.seekTo(positionMillis / 1000).catch(() => {});
    seeks--;
    isAtEnd = false;
    if (!isClosed && !seeks) report();
  };

  return {
    play: async () => {
      // Browsers start anew by themselves when a clip is played from its end. Some have no known one.
      const left = player.duration ? player.duration - player.currentTime : Infinity;
      if (!seeks && (isAtEnd || left * 1000 < REPORT_EVERY_MS)) seek(0);
      player.play();
      return true;
    },
    pause: () => player.pause(),
    seek,
    setRate: (rate) => {
      player.shouldCorrectPitch = true;
      player.setPlaybackRate(rate, 'high');
    },
    close: () => {
      isClosed = true;
      ears.remove();
      player.remove();
    },
  };
};
