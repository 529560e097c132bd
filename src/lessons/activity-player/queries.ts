import { useQuery } from '@tanstack/react-query';
import { useConfigContext } from '../../config';
import { useLoginContext } from '../../session';
import { useLessonPlayerApi } from '../slide-lesson/useLessonPlayerApi';
import { useActivityPlayerApi } from './useActivityPlayerApi';

export const useActivityPlayerQuery = (contentId = '') => {
  const { preferredLang } = useConfigContext();
  const { fetchActivity } = useActivityPlayerApi();
  const { data, isLoading, error } = useQuery({
    queryKey: ['activity-player', contentId, preferredLang],
    queryFn: async () => (await fetchActivity(contentId)) ?? null,
    enabled: !!contentId,
  });
  return { data, isLoading, error };
};

/**
 * Where the student goes on, asked for at each opening and kept for that visit: a place that
 * changes in mid-lesson would throw the student back.
 */
export const useBookmarkQuery = (courseId?: number | string) => {
  const { user } = useLoginContext();
  const { getBookmark } = useLessonPlayerApi();
  const { data, isLoading, error } = useQuery({
    queryKey: ['course', 'bookmark', courseId, user?.id],
    queryFn: () => getBookmark(courseId!),
    enabled: !!courseId,
    gcTime: 0,
    staleTime: Infinity,
  });
  return { data, isLoading, error };
};
