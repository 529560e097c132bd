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

/** The video view's properties; the same in the app and in the browser. */
export type VimeoVideoProps = VideoEvents & { src: string; width: number; height: number };

const eventProps: Record<string, keyof VideoEvents | undefined> = {
  ended: 'onEnded',
  error: 'onError',
  loaded: 'onLoaded',
  pause: 'onPause',
  play: 'onPlay',
  timeupdate: 'onTimeUpdate',
};

/** A holder for what one draw set up and a later one should still call in its latest form. */
export const useCallbackRef = <Value>(value: Value) => {
  const holder = useRef<Value>(undefined);
  useEffect(() => {
    holder.current = value;
  }, [value]);
  return holder;
};

/** Hands a page's messages to the caller. A page that can't play says so only once. */
export const useVideoEvents = (events: VideoEvents) => {
  const latest = useCallbackRef(events);
  const failed = useRef(false);

  const pageStarts = useCallback(() => {
    failed.current = false;
  }, []);
  const tell = useCallback(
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
  return { pageStarts, tell };
};
