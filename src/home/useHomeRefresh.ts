import { useAtom } from 'jotai';
import { useCallback } from 'react';
import { homeScreenRefreshAtom } from '../live-classes/state/cells';
import { useUserProgressContext } from '../session';

export const useHomeRefresh = () => {
  const [isRefreshing, setRefreshing] = useAtom(homeScreenRefreshAtom);
  const { updateUserProgress } = useUserProgressContext();
  const refresh = useCallback(async () => {
    setRefreshing(true);
    await Promise.allSettled([updateUserProgress()]);
    setRefreshing(false);
  }, [setRefreshing, updateUserProgress]);
  return { isRefreshing, refresh };
};
