import { useQueryClient } from '@tanstack/react-query';
import type { ReferralMetadata } from '@talkvane/services';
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
  const queries = useQueryClient();
  const refresh = useCallback(async () => {
    setRefreshing(true);
    await Promise.allSettled([
      updateUserProgress(),
      // Without tracks, or before one is chosen, these two would fail.
      hasTracks && refetchTrack(),
      hasTrack && refetchLessons(),
      // The bonus for friends hardly ever changes, but it may be missing because it failed.
      queries.refetchQueries({
        queryKey: ['referralMetadata'],
        predicate: ({ state }) => !(state.data as ReferralMetadata | undefined)?.amount,
      }),
    ]);
    setRefreshing(false);
  }, [
    setRefreshing,
    updateUserProgress,
    hasTracks,
    refetchTrack,
    hasTrack,
    refetchLessons,
    queries,
  ]);
  return { isRefreshing, refresh };
};
