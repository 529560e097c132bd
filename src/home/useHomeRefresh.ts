import { useAtom } from 'jotai';
import { useCallback } from 'react';
import { homeScreenRefreshAtom } from '../live-classes/state/cells';
import { usePrivateClassTrack } from '../private-classes/usePrivateClassTrack';
import { usePrivateClassTrackLessons } from '../private-classes/usePrivateClassTrackLessons';
import { useUserProgressContext } from '../session';

export const useHomeRefresh = () => {
  const [isRefreshing, setRefreshing] = useAtom(homeScreenRefreshAtom);
  const { updateUserProgress } = useUserProgressContext();
  const { refetch: refetchTrack, isEnabled: hasTracks } = usePrivateClassTrack();
  const { refetch: refetchLessons, isEnabled: hasTrack } = usePrivateClassTrackLessons();
  const refresh = useCallback(async () => {
    setRefreshing(true);
    await Promise.allSettled([
      updateUserProgress(),
      // Asked for nobody, they would fail.
      hasTracks && refetchTrack(),
      hasTrack && refetchLessons(),
    ]);
    setRefreshing(false);
  }, [setRefreshing, updateUserProgress, hasTracks, refetchTrack, hasTrack, refetchLessons]);
  return { isRefreshing, refresh };
};
