import { useGetSelectedPrivateClassTrack, usePrivateClassLessons } from '@talkvane/hooks';
import type { LessonTrack } from '@talkvane/services';
import { useSteady } from '@talkvane/utils';
import { QueryClientProvider, type Query, type QueryClient } from '@tanstack/react-query';
import constate from 'constate';
import { useCallback, useState, type ReactNode } from 'react';
import {
  usePrivateClassTrackCategories,
  usePrivateClassTracks,
  useSetSelectPrivateClassTrack,
} from './queries';

type Props = {
  queryClient: QueryClient;
  contactId?: string;
  /** A new value loads everything anew. */
  fetchedAt?: string | number;
};

const isFailedTrackList = ({ queryKey: [name], state }: Query) =>
  `${name}`.startsWith('private-class-track') && state.status === 'error';

const usePrivateClasses = ({ queryClient, contactId, fetchedAt }: Props) => {
  const [openedTrack, setOpenedTrack] = useState<LessonTrack>();
  const selected = useGetSelectedPrivateClassTrack({ contactId, fetchedAt });
  const enrolment = useSetSelectPrivateClassTrack({ contactId, queryClient, openedTrack });
  const categories = usePrivateClassTrackCategories({ fetchedAt });
  const tracks = usePrivateClassTracks({ contactId, fetchedAt, categories: categories.data });
  const lessons = usePrivateClassLessons({
    contactId,
    fetchedAt,
    lessonTrackUuid: openedTrack?.uuid,
  });

  const loadFailedTracks = useCallback(
    () => queryClient.refetchQueries({ predicate: isFailedTrackList }),
    [queryClient],
  );

  return useSteady({
    categoriesTracks: useSteadyList(tracks.flatMap(({ data }) => data ?? [])),
    selectedTrackData: selected.data ?? undefined,
    selectedTrackError: selected.error,
    trackCategoriesError: categories.error,
    trackCategoriesData: categories.data,
    setSelectLessonTrack: enrolment.mutateAsync,
    setOpenedTrack,
    openedTrack,
    isSetSelectTrackLoading: enrolment.isPending,
    selectedTrackLoading: selected.isLoading,
    isLoading: selected.isLoading || categories.isLoading,
    trackLessons: lessons.data,
    isTrackLessonsLoading: lessons.isLoading,
    trackLessonsError: lessons.error,
    hasFailedTracks: categories.isError || tracks.some(({ isError }) => isError),
    loadFailedTracks,
    refetchTrackLessons: lessons.refetch,
    /** Neither an enrolment nor the reload after it is under way. */
    isSelectionSettled: !enrolment.isPending && !selected.isFetching,
  });
};

const useSteadyList = <Item,>(list: Item[]) => {
  const [kept, setKept] = useState(list);
  const isSame = kept.length === list.length && kept.every((item, index) => item === list[index]);
  if (!isSame) setKept(list);
  return isSame ? kept : list;
};

const [StudentProvider, usePrivateClassContext] = constate(usePrivateClasses);
export { usePrivateClassContext };

/** The private-class tracks as one student sees them. */
export const PrivateClassProvider = ({ children, ...props }: Props & { children: ReactNode }) => (
  <QueryClientProvider client={props.queryClient}>
    <StudentProvider {...props}>{children}</StudentProvider>
  </QueryClientProvider>
);
