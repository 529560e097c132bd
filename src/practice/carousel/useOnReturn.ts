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

type Question = () => Promise<unknown>;

/** Asks an outside provider how it went. What fails is asked again when the student returns. */
export const useProvidersWord = () => {
  const failed = useRef<[Question, string][]>([]);
  const ask = async (question: Question, failure: string) => {
    try {
      await question();
    } catch (error) {
      log.error(failure, error);
      failed.current.push([question, failure]);
    }
  };
  // One after the other: each loads its page again, and the last answer holds.
  useOnReturn(async () => {
    for (const question of failed.current.splice(0)) await ask(...question);
  });
  return ask;
};
