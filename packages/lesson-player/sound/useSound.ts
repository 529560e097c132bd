import { onlineManager } from '@tanstack/react-query';
import constate from 'constate';
import { useEffect, useMemo, useRef, useState } from 'react';
import { log, openClip, type Clip, type ClipStatus } from '@talkvane/platform';

const SLOW_RATE = 0.8;
/** What a bad connection drops is asked for again, after 1, 2, 4, 8 and 16 seconds. */
const MAX_RETRIES = 5;

export type SoundControls = ReturnType<typeof useSound>;

/** Holds one clip from an address and the ways to play it. */
export const useSound = ({ url }: { url?: string }) => {
  const [status, setStatus] = useState<ClipStatus>({ isLoaded: false });
  const [duration, setDuration] = useState<number>();
  const [isSlow, setSlow] = useState(false);
  const [failed, setFailed] = useState({ url, times: 0 });
  const retries = failed.url === url ? failed.times : 0;
  const clip = useRef<Clip>(undefined);
  /** The status as last reported, which can be ahead of what is drawn. */
  const latest = useRef(status);

  useEffect(() => {
    if (!url) return;
    let retry: ReturnType<typeof setTimeout>;
    const opened = openClip(url, (next) => {
      if (next.error) {
        log.error('A sound could not be played', new Error(next.error));
        if (retries < MAX_RETRIES) {
          clearTimeout(retry);
          retry = setTimeout(() => setFailed({ url, times: retries + 1 }), 1000 * 2 ** retries);
        }
      }
      latest.current = next;
      setStatus(next);
      if (next.durationMillis) setDuration((known) => known ?? next.durationMillis);
    });
    clip.current = opened;
    return () => {
      clearTimeout(retry);
      latest.current = { isLoaded: false };
      opened.close();
    };
  }, [url, retries]);

  // One that was given up comes with the connection.
  useEffect(
    () =>
      onlineManager.subscribe((isOnline) => {
        if (isOnline && !latest.current.isLoaded) setFailed((last) => ({ ...last, times: 0 }));
      }),
    [],
  );

  const moves = useMemo(() => {
    const whenLoaded = (act: (loaded: Clip, status: ClipStatus) => void) => {
      if (clip.current && latest.current.isLoaded) act(clip.current, latest.current);
    };
    /** Tells whether the clip sounds now; browsers refuse until the page has been touched. */
    const play = async () => {
      if (!clip.current || !latest.current.isLoaded) return false;
      return clip.current.play();
    };
    const pause = () => whenLoaded((loaded) => loaded.pause());
    return {
      play,
      pause,
      stop: () =>
        whenLoaded((loaded, { isPlaying }) => {
          // Android's player doesn't call itself playing while a sound that was started still loads.
          loaded.pause();
          if (isPlaying) loaded.seek(0);
        }),
      togglePlay: () => whenLoaded((_, { isPlaying }) => (isPlaying ? pause() : play())),
      /** Goes to a fraction of the clip's length. */
      setProgress: (fraction: number) =>
        whenLoaded((loaded, { durationMillis = 0 }) => {
          const positionMillis = Math.floor(durationMillis * fraction);
          setStatus((now) => ({ ...now, positionMillis, didJustFinish: false }));
          loaded.seek(positionMillis);
        }),
    };
  }, []);

  // The clip goes back only after its end has been shown, for which the players' owners wait.
  useEffect(() => {
    if (!status.didJustFinish) return;
    clip.current?.pause();
    clip.current?.seek(0);
  }, [status]);

  const { isLoaded, positionMillis = 0, durationMillis } = status;
  return {
    ...moves,
    status,
    /** From 0 to 1, which it is at the very end only. */
    sliderValue: durationMillis ? positionMillis / durationMillis : 0,
    isSlow,
    isLoaded,
    duration,
    toggleSlow: () => {
      setSlow(!isSlow);
      if (isLoaded) clip.current?.setRate(isSlow ? 1 : SLOW_RATE);
    },
  };
};

/** One sound for all that stands inside. */
export const [SoundProvider, useSoundContext] = constate(useSound);
