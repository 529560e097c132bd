import { useCallback, useEffect, useRef, useState } from 'react';
import { log, openClip, type Clip, type ClipSource, type ClipStatus } from '@talkvane/platform';

const PATIENCE_MS = 5000;
const RETRIES = 10;

type SoundOptions = NonNullable<Parameters<typeof openClip>[2]>;
type Hear = (status: ClipStatus) => void;

/** Opens a clip and waits for it. Nothing comes of one that takes too long or isn't wanted now. */
const openInTime = (source: ClipSource, options: SoundOptions, hear: Hear, signal: AbortSignal) =>
  new Promise<Clip | undefined>((resolve, reject) => {
    const close = () => {
      clearTimeout(timer);
      signal.removeEventListener('abort', close);
      clip.close();
      resolve(undefined);
    };
    const timer = setTimeout(close, PATIENCE_MS);
    signal.addEventListener('abort', close);
    const clip = openClip(
      source,
      (status) => {
        hear(status);
        if (status.isLoaded) {
          clearTimeout(timer);
          resolve(clip);
        } else if (status.error) {
          reject(new Error(status.error));
          close();
        }
      },
      options,
    );
  });

/** Holds a loaded sound until its owner closes; slow ones are asked for again. */
export const useHeldSound = (
  source: ClipSource | undefined,
  options: SoundOptions,
  hear?: Hear,
) => {
  const sound = useRef<Clip>(undefined);
  // Equal settings that are written anew load nothing anew.
  const settings = JSON.stringify(options);

  useEffect(() => {
    if (!source) return;
    const closing = new AbortController();
    const load = async () => {
      for (let attempt = 0; attempt <= RETRIES; attempt++) {
        const clip = await openInTime(
          source,
          JSON.parse(settings),
          (status) => hear?.(status),
          closing.signal,
        );
        if (closing.signal.aborted) return;
        if (clip) {
          sound.current = clip;
          return;
        }
      }
      throw new Error(`retried ${RETRIES} times`);
    };
    load().catch((error) => log.error('A sound could not be loaded', error));
    return () => {
      closing.abort();
      sound.current = undefined;
      hear?.({ isLoaded: false });
    };
  }, [source, settings, hear]);
  return sound;
};

/** A sound from an address or from the app's own, and how it fares. */
export const useLoadSound = (source?: ClipSource, options: SoundOptions = {}) => {
  const [status, setStatus] = useState<ClipStatus>({ isLoaded: false });
  const sound = useHeldSound(source, options, setStatus);
  const isSoundLoaded = useCallback(async () => !!sound.current, [sound]);
  return { status, sound, isSoundLoaded };
};
