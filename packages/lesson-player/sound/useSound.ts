import constate from 'constate';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { showFailure } from '@talkvane/components';
import { useClip, type ClipStatus } from '@talkvane/platform';

const SLOW_RATE = 0.8;

export type SoundControls = ReturnType<typeof useSound>;

/** Holds one clip from an address and the ways to play it. */
export const useSound = ({ url }: { url?: string }) => {
  const [status, setStatus] = useState<ClipStatus>({ isLoaded: false });
  const [duration, setDuration] = useState<number>();
  const [isSlow, setSlow] = useState(false);
  const hear = useCallback((next: ClipStatus) => {
    setStatus(next);
    if (next.durationMillis) setDuration((known) => known ?? next.durationMillis);
  }, []);
  const { clip, status: latest, load } = useClip(url, hear);
  useEffect(() => {
    void load();
    // What is known is of this sound only.
    return () => setStatus({ isLoaded: false });
  }, [load]);

  const moves = useMemo(() => {
    /**
     * A clip that failed is asked for once more. Tells whether it sounds now; browsers refuse until the
     * page has been touched.
     */
    const play = async () => {
      const ready = latest.current.error ? await load() : clip.current;
      if (latest.current.error) showFailure();
      return !!(await ready?.play());
    };
    const pause = () => clip.current?.pause();
    return {
      tryAgain: () => {
        setStatus({ isLoaded: false });
        void load();
      },
      play,
      pause,
      stop: () => {
        const { isPlaying } = latest.current;
        // Android's player doesn't call itself playing while a sound that was started still loads.
        pause();
        if (isPlaying) clip.current?.seek(0);
      },
      togglePlay: () => (latest.current.isPlaying ? pause() : play()),
      /** Goes to a fraction of the clip's length. */
      setProgress: (fraction: number) => {
        if (!clip.current) return;
        const positionMillis = Math.floor((latest.current.durationMillis ?? 0) * fraction);
        setStatus((now) => ({ ...now, positionMillis, didJustFinish: false }));
        clip.current.seek(positionMillis);
      },
    };
  }, [clip, latest, load]);

  // The clip goes back only after its end has been shown, for which the players' owners wait.
  useEffect(() => {
    if (!status.didJustFinish) return;
    clip.current?.pause();
    clip.current?.seek(0);
  }, [status, clip]);

  const { isLoaded, positionMillis = 0, durationMillis } = status;
  return {
    url,
    status,
    /** From 0 to 1, which it is at the very end only. */
    sliderValue: durationMillis ? positionMillis / durationMillis : 0,
    ...moves,
    isSlow,
    isLoaded,
    duration,
    toggleSlow: () => {
      setSlow(!isSlow);
      clip.current?.setRate(isSlow ? 1 : SLOW_RATE);
    },
  };
};

/** One sound for all that stands inside. */
export const [SoundProvider, useSoundContext] = constate(useSound);
