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

/** A ref that holds the latest value, for callbacks that were created in an earlier render. */
export const useCallbackRef = <Value>(value: Value) => {
  const holder = useRef<Value>(undefined);
  useEffect(() => {
    holder.current = value;
  }, [value]);
  return holder;
};

/** Forwards the player page's events to the caller. Reports only one error for each page load. */
export const useVideoEvents = (events: VideoEvents) => {
  const latest = useCallbackRef(events);
  const failed = useRef(false);

  const pageStarts = useCallback(() => {
    failed.current = false;
  }, []);
  const emit = useCallback(
    (name: string, data?: unknown) => {
      if (name === 'error') {
        if (failed.current) return;
        failed.current = true;
      }
      const prop = Object.hasOwn(eventProps, name) && eventProps[name];
      if (prop) (latest.current?.[prop] as Listener | undefined)?.(data);
    },
    [latest],
  );
  return { pageStarts, emit };
};
