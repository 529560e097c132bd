import { useCallback, useEffect, useRef } from 'react';

type Listener = (data: unknown) => void;
type VideoProgress = { currentTime: number; duration: number | null; percent: string };

export type VideoEvents = {
  onEnded?: Listener;
  onError?: Listener;
  onLoaded?: Listener;
  onPause?: Listener;
  onPlay?: Listener;
  onTimeUpdate?: (progress: VideoProgress) => void;
};

/** The props of `VimeoVideo`, the same on phones and in browsers. */
export type VimeoVideoProps = VideoEvents & { src: string; width: number; height: number };

const eventProps: Record<string, keyof VideoEvents | undefined> = {
  ended: 'onEnded',
  error: 'onError',
  loaded: 'onLoaded',
  pause: 'onPause',
  play: 'onPlay',
  timeupdate: 'onTimeUpdate',
};

/** Returns a ref with the latest value, which callbacks from earlier renders can read. */
export const useCallbackRef = <Value>(value: Value) => {
  const ref = useRef<Value>(undefined);
  useEffect(() => {
    ref.current = value;
  }, [value]);
  return ref;
};

/** Forwards the player page's events to the caller. Reports only one error for each page load. */
export const useVideoEvents = (events: VideoEvents) => {
  const latest = useCallbackRef(events);
  const hasReportedError = useRef(false);

  const resetError = useCallback(() => {
    hasReportedError.current = false;
  }, []);
  const emit = useCallback(
    (name: string, data?: unknown) => {
      if (name === 'error') {
        if (hasReportedError.current) return;
        hasReportedError.current = true;
      }
      const prop = Object.hasOwn(eventProps, name) && eventProps[name];
      if (prop) (latest.current?.[prop] as Listener | undefined)?.(data);
    },
    [latest],
  );
  return { resetError, emit };
};
