import { fastStorage, log, subscribeToLinks } from '@talkvane/platform';
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { branchParamsRawAtom } from './atoms';
import { MMKVStorageKeys } from './stored';

/** While `enabled`, stores the parameters of links that open the app. */
export const useBranchioLinkSubscribe = (enabled: boolean) => {
  const setLastOpen = useSetAtom(branchParamsRawAtom);

  useEffect(() => {
    if (!enabled) return;
    return subscribeToLinks({
      onOpenStart: ({ uri, cachedInitialEvent }) =>
        log.debug(
          `subscribe onOpenStart, will open ${uri} cachedInitialEvent is ${!!cachedInitialEvent}`,
        ),
      onOpenComplete: ({ uri, params, error }) => {
        if (error) {
          log.error(`subscribe onOpenComplete, Error from opening uri: ${uri} error: ${error}`);
          return;
        }
        setLastOpen(params);
        if (params?.['+clicked_branch_link']) {
          fastStorage.set(MMKVStorageKeys.BRANCH_PARAMS, JSON.stringify(params));
        }
      },
    });
  }, [enabled, setLastOpen]);
};
