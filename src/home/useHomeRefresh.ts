import { useQueryClient } from '@tanstack/react-query';
import type { ReferralMetadata } from '@talkvane/services';
import { useAtom, useAtomValue } from 'jotai';
import { homeScreenRefreshAtom, liveClassesDispatchAtom } from '../live-classes/state/cells';
import { usePrivateClassTrack } from '../private-classes/usePrivateClassTrack';
import { usePrivateClassTrackLessons } from '../private-classes/usePrivateClassTrackLessons';
import { useUserProgressContext } from '../session';

const hasCome = ({ isSuccess }: { isSuccess: boolean }) => isSuccess;

export const useHomeRefresh = () => {
  const [isRefreshing, setRefreshing] = useAtom(homeScreenRefreshAtom);
  const { updateUserProgress } = useUserProgressContext();
  const { refetch: refetchTrack, isEnabled: hasTracks } = usePrivateClassTrack();
  const { refetch: refetchLessons, isEnabled: hasTrack } = usePrivateClassTrackLessons();
  const classes = useAtomValue(liveClassesDispatchAtom);
  const queries = useQueryClient();
  const refresh = async () => {
    setRefreshing(true);
    // The bonus for friends hardly ever changes, but it may be missing because it failed.
    const bonus = queries.refetchQueries({
      queryKey: ['referralMetadata'],
      predicate: ({ state }) => !(state.data as ReferralMetadata | undefined)?.amount,
    });
    const answers = await Promise.all([
      updateUserProgress(),
      !classes || classes.fetchLiveClasses(false),
      // Without tracks, or before one is chosen, these two would fail.
      !hasTracks || refetchTrack().then(hasCome),
      !hasTrack || refetchLessons().then(hasCome),
    ]);
    await bonus;
    setRefreshing(false);
    return answers.every(Boolean);
  };
  return { isRefreshing, refresh };
};
