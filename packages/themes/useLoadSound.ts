import { useCallback, useEffect, useState } from 'react';
import { log, useClip, type ClipSource, type ClipStatus } from '@talkvane/platform';

const PATIENCE_MS = 5000;
const RETRIES = 10;

type Options = { volume?: number };
type Loader = {
  source?: ClipSource;
  /** As text, so that equal settings that are written anew load nothing anew. */
  createOptions: string;
  updateStatus?: (status: ClipStatus) => void;
};

/** Loads a short sound, and asks again for one that takes too long. */
const useLoadSoundRetry = ({ source, createOptions, updateStatus }: Loader) => {
  const options = JSON.parse(createOptions) as Options;
  const { clip, load } = useClip(source, updateStatus, {
    ...options,
    isBrief: true,
    givesUp: false,
  });
  const loadAudioRetry = useCallback(async () => {
    for (let attempt = 0; attempt <= RETRIES; attempt++) {
      let timer: ReturnType<typeof setTimeout>;
      const late = new Promise<'late'>((resolve) => {
        timer = setTimeout(resolve, PATIENCE_MS, 'late');
      });
      const sound = await Promise.race([load(), late]);
      clearTimeout(timer!);
      if (sound !== 'late') return sound;
    }
    throw new Error(`retried ${RETRIES} times`);
  }, [load]);
  return { clip, loadAudioRetry };
};

/** Holds a sound until its owner closes. */
export const useHeldSound = (
  source?: ClipSource,
  options: Options = {},
  updateStatus?: Loader['updateStatus'],
) => {
  const createOptions = JSON.stringify(options);
  const { clip, loadAudioRetry } = useLoadSoundRetry({ source, createOptions, updateStatus });
  useEffect(() => {
    loadAudioRetry().catch((error) => log.error('A sound could not be loaded', error));
    return () => updateStatus?.({ isLoaded: false });
  }, [loadAudioRetry, updateStatus]);
  return clip;
};

/** A short sound from an address or from the app's own, and how it fares. */
export const useLoadSound = (source?: ClipSource, options?: Options) => {
  const [status, setStatus] = useState<ClipStatus>({ isLoaded: false });
  const sound = useHeldSound(source, options, setStatus);
  const isSoundLoaded = useCallback(async () => !!sound.current, [sound]);
  return { status, sound, isSoundLoaded };
};
