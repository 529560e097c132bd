import { useCallback, useEffect, useRef, useState } from 'react';
import { showFailure, useOneVoice } from '@talkvane/components';
import { useClip, type ClipStatus } from '@talkvane/platform';
import { useSteadyActions } from '@talkvane/utils';
import { useFailedWish } from '../frame/useFailedWish';

/** Players start and end a little early, so that a cut word isn't heard. */
const EDGE_MS = 25;
const SHORTEST_MS = 50;

const modes = {
  STOP_OTHERS_AND_BE_STOPPED: { stopsOthers: true, isStopped: true },
  STOP_OTHERS_ONLY: { stopsOthers: true, isStopped: false },
  BE_STOPPED_ONLY: { stopsOthers: false, isStopped: true },
};

type Options = {
  audioUrl?: string | null;
  /** Plays once by itself, when it has first loaded. */
  autoPlay?: boolean;
  updateIntervalMs?: number;
  audioBehaviorMode?: keyof typeof modes;
};

const isNews = (last: ClipStatus | undefined, next: ClipStatus, intervalMs: number) =>
  !last ||
  last.isPlaying !== next.isPlaying ||
  last.durationMillis !== next.durationMillis ||
  !next.isPlaying ||
  Math.abs((next.positionMillis ?? 0) - (last.positionMillis ?? 0)) >= intervalMs;

/** One sound of the chat, of which only one is heard at a time. */
export const useAudio = ({
  audioUrl,
  autoPlay = false,
  updateIntervalMs = 1000,
  audioBehaviorMode = 'STOP_OTHERS_AND_BE_STOPPED',
}: Options) => {
  /** What has become of a press so far; a pause takes it back. */
  const press = useRef<'waits' | 'starts' | undefined>(autoPlay ? 'waits' : undefined);
  const pauseTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [status, setStatus] = useState<ClipStatus>();
  const [error, setError] = useState<ClipStatus>();
  const [attempt, setAttempt] = useState(0);
  const hear = useCallback(
    (next: ClipStatus) => {
      if (next.error) {
        setError((last) => last ?? { isLoaded: false, error: 'Error loading sound' });
        setStatus((last) => last && { ...last, isPlaying: false });
      }
      if (!next.isLoaded) return;
      setStatus((last) => (isNews(last, next, updateIntervalMs) ? next : last));
    },
    [updateIntervalMs],
  );
  useFailedWish(error);
  // A voice that came back by itself would speak into something else.
  const { clip, status: latest, load } = useClip(audioUrl ?? '', hear, { comesBack: false });

  const { stopsOthers, isStopped } = modes[audioBehaviorMode];

  const actions = useSteadyActions({
    playSound: async (start?: number, end?: number) => {
      const sound = clip.current;
      if (!sound || latest.current.isPlaying) return;
      clearTimeout(pauseTimer.current);
      if (start !== undefined && end !== undefined) {
        const length = Math.max(SHORTEST_MS, end - start - EDGE_MS);
        pauseTimer.current = setTimeout(actions.pauseSound, length);
      }
      if (stopsOthers) begin();
      if (start !== undefined) sound.seek(Math.max(0, start - EDGE_MS));
      press.current = 'starts';
      const isHeard = await sound.play();
      // Phones refuse during a call.
      if (!isHeard && press.current && sound === clip.current) showFailure();
      press.current = undefined;
    },
    // A clip that was started may still load, and doesn't call itself playing then.
    pauseSound: async () => {
      press.current = undefined;
      clip.current?.pause();
    },
    stopSound: async () => {
      clearTimeout(pauseTimer.current);
      await actions.pauseSound();
      clip.current?.seek(0);
    },
    setSoundPosition: async (positionMillis: number) => clip.current?.seek(positionMillis),
    /** Voices always keep their pitch. */
    setSoundRate: async (rate: number) => clip.current?.setRate(rate),
    getSoundStatus: async () => (clip.current ? latest.current : undefined),
    /** A sound that isn't there yet begins once it is, and one that failed is loaded anew. */
    toggleStartStopSound: async () => {
      if (error) setAttempt((last) => last + 1);
      if (!clip.current) {
        if (stopsOthers) begin();
        press.current = 'waits';
        return;
      }
      const wasPlaying = latest.current.isPlaying;
      await actions.stopSound();
      if (!wasPlaying) await actions.playSound();
    },
  });
  const begin = useOneVoice(actions.pauseSound, isStopped);

  useEffect(() => {
    load();
    return () => {
      clearTimeout(pauseTimer.current);
      setStatus(undefined);
      setError(undefined);
    };
  }, [load, attempt]);

  useEffect(() => {
    if (status && press.current === 'waits') actions.playSound();
  }, [status, actions]);

  return {
    ...actions,
    status,
    error,
    isLoading: !!audioUrl && !status && !error,
    isPlaying: !!status?.isPlaying,
  };
};
