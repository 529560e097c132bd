import { createAudioPlayer } from 'expo-audio';
import { REPORT_EVERY_MS, SILENT_START_MS, toMillis, type OpenClip } from './contract';

export const openClip: OpenClip = (source, onStatus, { volume = 1, isBrief = false } = {}) => {
  const player = createAudioPlayer(typeof source === 'string' ? { uri: source } : source, {
    updateInterval: REPORT_EVERY_MS,
    // So the student's own music stays silent between the sentences of a lesson. An iPhone also keeps the
    // microphone open for a recording that a voice is paused for.
    keepAudioSessionActive: !isBrief,
  });
  player.volume = volume;
  /** Android's player calls itself loaded neither at its end nor on its way to another place. */
  let hasLoaded = false;
  /** What the player still says after its end, or on its way to another place, is out of date. */
  let isAtEnd = false;
  let seeks = 0;
  let isClosed = false;
  let hasBegun = (_isHeard: boolean) => {};

  const report = (didJustFinish = false) => {
    const durationMillis = toMillis(player.duration) || undefined;
    hasLoaded ||= player.isLoaded;
    onStatus({
      isLoaded: hasLoaded,
      isPlaying: player.playing && !didJustFinish,
      positionMillis: didJustFinish ? durationMillis : toMillis(player.currentTime),
      durationMillis,
      didJustFinish,
    });
  };
  const ears = player.addListener('playbackStatusUpdate', ({ error, didJustFinish, playing }) => {
    if (playing) hasBegun(true);
    if (error) {
      hasLoaded = false;
      return onStatus({ isLoaded: false, error });
    }
    if (isAtEnd || seeks) return;
    isAtEnd = didJustFinish;
    report(didJustFinish);
  });

  const seek = async (positionMillis: number) => {
    if (isClosed) return;
    seeks++;
    // The report tells where the player is, whether or not it got there.
    await player.seekTo(positionMillis / 1000).catch(() => {});
    seeks--;
    isAtEnd = false;
    if (!isClosed && !seeks) report();
  };

  return {
    play: async () => {
      if (isClosed) return false;
      // Browsers start anew by themselves when a clip is played from its end. Some clips have no
      // known end.
      const left = player.duration ? player.duration - player.currentTime : Infinity;
      if (!seeks && (isAtEnd || left * 1000 < REPORT_EVERY_MS)) seek(0);
      // During a call phones refuse without a word.
      const isHeard = new Promise<boolean>((resolve) => {
        hasBegun = resolve;
        setTimeout(
          () => resolve(!isClosed && (player.playing || player.isBuffering)),
          SILENT_START_MS,
        );
      });
      player.play();
      if (await isHeard) return true;
      // Android would begin by itself after the call.
      if (!isClosed) player.pause();
      return false;
    },
    pause: () => {
      if (!isClosed) player.pause();
    },
    seek,
    setRate: (rate) => {
      if (isClosed) return;
      player.shouldCorrectPitch = true;
      player.setPlaybackRate(rate, 'high');
    },
    close: () => {
      if (isClosed) return;
      isClosed = true;
      ears.remove();
      // Only a pause lets Android give the loudspeaker back to other apps.
      player.pause();
      player.remove();
      player.release();
    },
  };
};
