import { QueryKeys, useEnvironmentContext } from '@talkvane/hooks';
import {
  PrivateClassTrackService,
  type LessonTrack,
  type LessonTrackCategory,
} from '@talkvane/services';
import { useMutation, useQueries, useQuery, type QueryClient } from '@tanstack/react-query';

type FetchedAt = { fetchedAt?: string | number };

export const usePrivateClassTrackCategories = ({ fetchedAt }: FetchedAt) => {
  const { environment } = useEnvironmentContext();
  return useQuery({
    queryKey: ['private-class-track-categories', fetchedAt],
    queryFn: () => PrivateClassTrackService.getPrivateClassTrackCategories(environment),
  });
};

type TracksOptions = FetchedAt & { contactId?: string; categories?: LessonTrackCategory[] };

/** Fetches the tracks with one query per category, so that a failed category doesn't hide the others. */
export const usePrivateClassTracks = ({ contactId, fetchedAt, categories = [] }: TracksOptions) => {
  const { environment } = useEnvironmentContext();
  return useQueries({
    queries: categories.map((category) => ({
      queryKey: ['private-class-tracks', category.uuid, contactId, fetchedAt],
      queryFn: () =>
        // `contactId` may be undefined despite the `!`. The request then leaves it out.
        PrivateClassTrackService.getPrivateClassTrackByCategory(environment, contactId!, category),
      enabled: !!category.uuid,
    })),
  });
};

type SelectTrackOptions = {
  contactId?: string;
  queryClient: QueryClient;
  /** The track (a series of private classes) on the open screen. */
  openedTrack?: LessonTrack;
};

export const useSetSelectPrivateClassTrack = ({
  contactId,
  queryClient,
  openedTrack,
}: SelectTrackOptions) => {
  const { environment } = useEnvironmentContext();
  return useMutation({
    mutationFn: async ({ lessonTrackUuid }: { lessonTrackUuid: string }) => {
      if (!contactId) throw new Error('Missing contactId');
      return PrivateClassTrackService.setSelectPrivateClassTrack(
        environment,
        contactId,
        lessonTrackUuid,
      );
    },
    onSuccess: (_response, { lessonTrackUuid }) => {
      const queryKey = [QueryKeys.SelectedPrivateClassTrack];
      // Updates the cache directly, because the refetch that follows may fail.
      if (openedTrack?.uuid === lessonTrackUuid) {
        queryClient.setQueriesData({ queryKey: [...queryKey, contactId] }, openedTrack);
      }
      // Not awaited, so that the student doesn't have to wait for the refetch.
      void queryClient.invalidateQueries({ queryKey });
    },
  });
};
