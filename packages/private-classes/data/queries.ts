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

type TracksOf = FetchedAt & { contactId?: string; categories?: LessonTrackCategory[] };

/** A query for each category, so that one that fails hides no other. */
export const usePrivateClassTracks = ({ contactId, fetchedAt, categories = [] }: TracksOf) => {
  const { environment } = useEnvironmentContext();
  return useQueries({
    queries: categories.map((category) => ({
      queryKey: ['private-class-tracks', category.uuid, contactId, fetchedAt],
      queryFn: () =>
        // Without a contact id the request leaves it out.
        PrivateClassTrackService.getPrivateClassTrackByCategory(environment, contactId!, category),
      enabled: !!category.uuid,
    })),
  });
};

type Enrolling = {
  contactId?: string;
  queryClient: QueryClient;
  /** The track that can be chosen now. */
  openedTrack?: LessonTrack;
};

export const useSetSelectPrivateClassTrack = ({
  contactId,
  queryClient,
  openedTrack,
}: Enrolling) => {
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
    onSuccess: (_answer, { lessonTrackUuid }) => {
      const queryKey = [QueryKeys.SelectedPrivateClassTrack];
      // The track is chosen, also when the school can't be asked about it just now.
      if (openedTrack?.uuid === lessonTrackUuid) {
        queryClient.setQueriesData({ queryKey: [...queryKey, contactId] }, openedTrack);
      }
      // Whoever enrols needn't wait until the track is there again.
      void queryClient.invalidateQueries({ queryKey });
    },
  });
};
