import { useStore } from 'jotai';
import { useCallback, useEffect, useRef, useState } from 'react';
import { soundAtom } from '@talkvane/atoms';
import { useIsInFront } from '@talkvane/components';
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
  const cells = useStore();
  const [identity] = useState(() => `${Math.random()}`);
  const hasPlayedItself = useRef(false);
  const pauseTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [status, setStatus] = useState<ClipStatus>();
  const [error, setError] = useState<ClipStatus>();
  const [attempt, setAttempt] = useState(0);
  const hear = useCallback(
    (next: ClipStatus) => {
      if (next.error) setError((last) => last ?? { isLoaded: false, error: 'Error loading sound' });
      if (!next.isLoaded) return;
      setStatus((last) => (isNews(last, next, updateIntervalMs) ? next : last));
    },
    [updateIntervalMs],
  );
  useFailedWish(error);
  // A voice that came back by itself would speak into something else.
  const { clip, status: latest, load } = useClip(audioUrl ?? '', hear, { comesBack: false });

  const actions = useSteadyActions({
    playSound: async (start?: number, end?: number) => {
      if (!clip.current || latest.current.isPlaying) return;
      clearTimeout(pauseTimer.current);
      if (start !== undefined && end !== undefined) {
        const length = Math.max(SHORTEST_MS, end - start - EDGE_MS);
        pauseTimer.current = setTimeout(() => clip.current?.pause(), length);
      }
      if (modes[audioBehaviorMode].stopsOthers) cells.set(soundAtom, identity);
      if (start !== undefined) clip.current.seek(Math.max(0, start - EDGE_MS));
      await clip.current.play();
    },
    // A clip that was started may still load, and doesn't call itself playing then.
    pauseSound: async () => clip.current?.pause(),
    stopSound: async () => {
      clearTimeout(pauseTimer.current);
      clip.current?.pause();
      clip.current?.seek(0);
    },
    setSoundPosition: async (positionMillis: number) => clip.current?.seek(positionMillis),
    /** Voices always keep their pitch. */
    setSoundRate: async (rate: number) => clip.current?.setRate(rate),
    getSoundStatus: async () => (clip.current ? latest.current : undefined),
    /** A sound that failed is loaded anew. */
    toggleStartStopSound: async () => {
      if (error) {
        hasPlayedItself.current = false;
        setAttempt((last) => last + 1);
        return;
      }
      const wasPlaying = latest.current.isPlaying;
      await actions.stopSound();
      if (!wasPlaying) await actions.playSound();
    },
  });

  useEffect(() => {
    load();
    return () => {
      clearTimeout(pauseTimer.current);
      setStatus(undefined);
      setError(undefined);
    };
  }, [load, attempt]);

  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) actions.pauseSound();
  }, [isInFront, actions]);

  useEffect(() => {
    if (!autoPlay || !status || hasPlayedItself.current) return;
    hasPlayedItself.current = true;
    if (isInFront) actions.playSound();
  }, [autoPlay, status, isInFront, actions]);

  useEffect(() => {
    if (!modes[audioBehaviorMode].isStopped) return;
    return cells.sub(soundAtom, () => {
      if (cells.get(soundAtom) !== identity) actions.pauseSound();
    });
  }, [cells, identity, audioBehaviorMode, actions]);

  return {
    ...actions,
    status,
    error,
    isLoading: !!audioUrl && !status && !error,
    isPlaying: !!status?.isPlaying,
  };
};
