import { useCallback, useEffect, useRef, useState } from 'react';
import { showErrorToast, useExclusivePlayback } from '@talkvane/components';
import { useAudioClip, type AudioClipStatus } from '@talkvane/platform';
import { useStableCallbacks } from '@talkvane/utils';
import { useQueryErrorToast } from '../frame/useQueryErrorToast';

/**
 * A section of a sound starts earlier by this time, so that its first word is complete. The section also ends
 * earlier, so that the next word isn't audible.
 */
const TRIM_MS = 25;
const MIN_LENGTH_MS = 50;

const modes = {
  STOP_OTHERS_AND_BE_STOPPED: { stopsOthers: true, isStopped: true },
  STOP_OTHERS_ONLY: { stopsOthers: true, isStopped: false },
  BE_STOPPED_ONLY: { stopsOthers: false, isStopped: true },
};

type Options = {
  audioUrl?: string | null;
  /** Plays the sound automatically as soon as it has loaded. */
  autoPlay?: boolean;
  updateIntervalMs?: number;
  audioBehaviorMode?: keyof typeof modes;
};

const shouldUpdate = (
  last: AudioClipStatus | undefined,
  next: AudioClipStatus,
  intervalMs: number,
) =>
  !last ||
  last.isPlaying !== next.isPlaying ||
  last.durationMillis !== next.durationMillis ||
  !next.isPlaying ||
  Math.abs((next.positionMillis ?? 0) - (last.positionMillis ?? 0)) >= intervalMs;

/** Plays a sound of the chat. By default, starting one pauses the others. */
export const useAudio = ({
  audioUrl,
  autoPlay = false,
  updateIntervalMs = 1000,
  audioBehaviorMode = 'STOP_OTHERS_AND_BE_STOPPED',
}: Options) => {
  /**
   * The state of the last press on play: `waits` until the sound has loaded, then `starts` until it plays. A
   * pause resets the state.
   */
  const pendingPress = useRef<'waits' | 'starts' | undefined>(autoPlay ? 'waits' : undefined);
  const pauseTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [status, setStatus] = useState<AudioClipStatus>();
  const [error, setError] = useState<AudioClipStatus>();
  const [attempt, setAttempt] = useState(0);
  const handleStatus = useCallback(
    (next: AudioClipStatus) => {
      if (next.error) {
        setError((last) => last ?? { isLoaded: false, error: 'Error loading sound' });
        setStatus((last) => last && { ...last, isPlaying: false });
      }
      if (!next.isLoaded) return;
      setStatus((last) => (shouldUpdate(last, next, updateIntervalMs) ? next : last));
    },
    [updateIntervalMs],
  );
  useQueryErrorToast(error);
  // No automatic retry, because a late sound would play over something else.
  const {
    clip,
    status: latest,
    load,
  } = useAudioClip(audioUrl ?? '', handleStatus, { hasRetries: false });

  const { stopsOthers, isStopped } = modes[audioBehaviorMode];

  const actions = useStableCallbacks({
    playSound: async (start?: number, end?: number) => {
      const sound = clip.current;
      if (!sound || latest.current.isPlaying) return;
      clearTimeout(pauseTimer.current);
      if (start !== undefined && end !== undefined) {
        const length = Math.max(MIN_LENGTH_MS, end - start - TRIM_MS);
        pauseTimer.current = setTimeout(actions.pauseSound, length);
      }
      if (stopsOthers) pauseOthers();
      if (start !== undefined) sound.seek(Math.max(0, start - TRIM_MS));
      pendingPress.current = 'starts';
      const hasStarted = await sound.play();
      // Shows an error if the device blocked the playback, as phones do during a call.
      if (!hasStarted && pendingPress.current && sound === clip.current) showErrorToast();
      pendingPress.current = undefined;
    },
    // Pauses in any state, because a sound that was just started may not report `isPlaying` yet.
    pauseSound: async () => {
      pendingPress.current = undefined;
      clip.current?.pause();
    },
    stopSound: async () => {
      clearTimeout(pauseTimer.current);
      await actions.pauseSound();
      clip.current?.seek(0);
    },
    setSoundPosition: async (positionMillis: number) => clip.current?.seek(positionMillis),
    /** Changes the speed without changing the pitch. */
    setSoundRate: async (rate: number) => clip.current?.setRate(rate),
    getSoundStatus: async () => (clip.current ? latest.current : undefined),
    /** Plays or stops the sound. Waits for one that is loading, and reloads one that failed. */
    toggleStartStopSound: async () => {
      if (error) setAttempt((last) => last + 1);
      if (!clip.current) {
        if (stopsOthers) pauseOthers();
        pendingPress.current = 'waits';
        return;
      }
      const wasPlaying = latest.current.isPlaying;
      await actions.stopSound();
      if (!wasPlaying) await actions.playSound();
    },
  });
  const pauseOthers = useExclusivePlayback(actions.pauseSound, isStopped);

  useEffect(() => {
    load();
    return () => {
      clearTimeout(pauseTimer.current);
      setStatus(undefined);
      setError(undefined);
    };
  }, [load, attempt]);

  useEffect(() => {
    if (status && pendingPress.current === 'waits') actions.playSound();
  }, [status, actions]);

  return {
    ...actions,
    status,
    error,
    isLoading: !!audioUrl && !status && !error,
    isPlaying: !!status?.isPlaying,
  };
};
