import { createAudioPlayer } from 'expo-audio';
import { PLAYBACK_TIMEOUT_MS, STATUS_INTERVAL_MS, toMillis, type OpenAudioClip } from './contract';

export const openAudioClip: OpenAudioClip = (
  source,
  onStatus,
  { volume = 1, isBrief = false } = {},
) => {
  const player = createAudioPlayer(typeof source === 'string' ? { uri: source } : source, {
    updateInterval: STATUS_INTERVAL_MS,
    // Keeps the audio session active, so that the student's own music stays silent between a lesson's
    // sentences. On iPhones, this also keeps the microphone open when a voice is paused for a recording.
    keepAudioSessionActive: !isBrief,
  });
  player.volume = volume;
  /**
   * Whether the clip has loaded once. Android's player reports itself as not loaded at the end of a clip and
   * while it seeks, which must not look like a failure.
   */
  let hasLoaded = false;
  /**
   * Whether the clip has played to its end. The player's later reports are outdated until the next seek, and
   * so are those during a seek. Both are ignored.
   */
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
      if (isAtEnd || pendingSeeks) return;
      isAtEnd = didJustFinish;
      report(didJustFinish);
    },
  );

  const seek = async (positionMillis: number) => {
    if (isClosed) return;
    pendingSeeks++;
    // A failed seek needs no handling, because the report below reads the player's actual position.
    await player.seekTo(positionMillis / 1000).catch(() => {});
    pendingSeeks--;
    isAtEnd = false;
    if (!isClosed && !pendingSeeks) report();
  };

  return {
    play: async () => {
      if (isClosed) return false;
      // Restarts a clip that has ended, as browsers do. `isAtEnd` is for clips without a known length.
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
      // Cancels the start. Otherwise, Android would play the clip after the phone call.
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
      // Android returns the audio focus to other apps only after a pause.
      player.pause();
      player.remove();
      player.release();
    },
  };
};
