import { log, useOnAppResume } from '@talkvane/platform';
import { onlineManager } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { homeScreenRefreshAtom } from '../../live-classes/state/atoms';

/** Calls back on mount, and when the student refreshes the home, returns to the app or is online again. */
export const useOnRefresh = (callback: () => void) => {
  useOnAppResume(callback, [useAtomValue(homeScreenRefreshAtom)], true);
  const onOnline = useEffectEvent(callback);
  useEffect(() => onlineManager.subscribe((isOnline) => isOnline && onOnline()), []);
};

type ProviderRequest = () => Promise<unknown>;

/**
 * Returns a function that sends a request to an external provider. Failed requests are retried at the next
 * refresh.
 */
export const useRetryOnRefresh = () => {
  const failed = useRef<[ProviderRequest, string][]>([]);
  const sendRequest = async (request: ProviderRequest, failure: string) => {
    try {
      await request();
    } catch (error) {
      log.error(failure, error);
      failed.current.push([request, failure]);
    }
  };
  // Sends the requests one after the other, because each refetches the carousel's activities. Otherwise an
  // older response could replace a newer one.
  useOnRefresh(async () => {
    for (const request of failed.current.splice(0)) await sendRequest(...request);
  });
  return sendRequest;
};
