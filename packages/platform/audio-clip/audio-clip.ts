import { createAudioPlayer } from 'expo-audio';
import { PLAYBACK_TIMEOUT_MS, STATUS_INTERVAL_MS, toMillis, type OpenAudioClip } from './contract';

export const openAudioClip: OpenAudioClip = (
  source,
  onStatus,
  { volume = 1, isBrief = false } = {},
) => {
  const player = createAudioPlayer(typeof source === 'string' ? { uri: source } : source, {
    updateInterval: STATUS_INTERVAL_MS,
    // Keeps the student's own music silent between a lesson's sentences. On iPhones, this also keeps the
    // microphone open when a clip is paused for a recording.
    keepAudioSessionActive: !isBrief,
  });
  player.volume = volume;
  /**
   * Whether the clip has loaded, and hasn't failed since. `player.isLoaded` isn't enough: on Android, it is
   * also false at the end of a clip and while the player seeks.
   */
  let hasLoaded = false;
  /** Whether the clip has played to its end, without a seek since then. */
  let isAtEnd = false;
  let pendingSeeks = 0;
  let isClosed = false;
  let resolveStart = (_isPlaying: boolean) => {};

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
  const subscription = player.addListener(
    'playbackStatusUpdate',
    ({ error, didJustFinish, playing }) => {
      if (playing) resolveStart(true);
      if (error) {
        hasLoaded = false;
        return onStatus({ isLoaded: false, error });
      }
      // During a seek and after the end of a clip, the player reports outdated positions.
      if (isAtEnd || pendingSeeks) return;
      isAtEnd = didJustFinish;
      report(didJustFinish);
    },
  );

  const seek = async (positionMillis: number) => {
    if (isClosed) return;
    pendingSeeks++;
    // A failed seek can be ignored, because `report` reads the player's actual position.
    await player.seekTo(positionMillis / 1000).catch(() => {});
    pendingSeeks--;
    isAtEnd = false;
    if (!isClosed && !pendingSeeks) report();
  };

  return {
    play: async () => {
      if (isClosed) return false;
      // Restarts a clip that has ended, as browsers do. If the clip's length is unknown, only `isAtEnd` shows
      // that it has ended.
      const remaining = player.duration ? player.duration - player.currentTime : Infinity;
      if (!pendingSeeks && (isAtEnd || remaining * 1000 < STATUS_INTERVAL_MS)) seek(0);
      // During a phone call, players refuse to start but report no error. So a clip that doesn't start in
      // time counts as refused.
      const isPlaying = new Promise<boolean>((resolve) => {
        resolveStart = resolve;
        setTimeout(
          () => resolve(!isClosed && (player.playing || player.isBuffering)),
          PLAYBACK_TIMEOUT_MS,
        );
      });
      player.play();
      if (await isPlaying) return true;
      // Pauses the clip that didn't start. Otherwise, Android would start it when the phone call ends.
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
      subscription.remove();
      // Pauses first, because Android otherwise doesn't return the audio focus to other apps.
      player.pause();
      player.remove();
      player.release();
    },
  };
};
