import { log, useOnAppResume } from '@talkvane/platform';
import { onlineManager } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { homeScreenRefreshAtom } from '../../live-classes/state/cells';

/** Calls at once, and whenever the student pulls the home, returns to it or is online again. */
export const useOnReturn = (callback: () => void) => {
  useOnAppResume(callback, [useAtomValue(homeScreenRefreshAtom)], true);
  const goOnline = useEffectEvent(callback);
  useEffect(() => onlineManager.subscribe((isOnline) => isOnline && goOnline()), []);
};

type Errand = () => Promise<unknown>;

/** Runs what mustn't get lost: what fails is run again when the student returns. */
export const useErrands = () => {
  const failed = useRef<[Errand, string][]>([]);
  const run = async (errand: Errand, failure: string) => {
    try {
      await errand();
    } catch (error) {
      log.error(failure, error);
      failed.current.push([errand, failure]);
    }
  };
  // Errands run one after the other: each loads its page again, and the last answer holds.
  useOnReturn(async () => {
    for (const errand of failed.current.splice(0)) await run(...errand);
  });
  return run;
};
