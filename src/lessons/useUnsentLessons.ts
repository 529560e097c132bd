import { useOnAppResume } from '@talkvane/platform';
import { useQuery } from '@tanstack/react-query';
import { useLoginContext } from '../session';
import { finishedLessons, unsentLessonsKey } from './finished-lessons';
import { useLessonProgress } from './useLessonProgress';

const NEXT_ATTEMPT_MS = 60_000;

/**
 * Reports lessons whose end the school hasn't heard of: at the start, when the student returns or
 * is online again, and every minute while some are left.
 */
export const useUnsentLessons = () => {
  const personId = useLoginContext().user?.id;
  const reportLessonProgress = useLessonProgress();
  const { refetch } = useQuery({
    queryKey: unsentLessonsKey(personId),
    queryFn: async () => {
      if (!personId) return 0;
      for (const { id, type } of await finishedLessons.waiting(personId)) {
        await reportLessonProgress(id, true, type);
      }
      return (await finishedLessons.waiting(personId)).length;
    },
    enabled: !!personId,
    refetchInterval: ({ state }) => (state.data ? NEXT_ATTEMPT_MS : false),
    refetchOnReconnect: 'always',
  });
  // Never beside an attempt that still runs.
  useOnAppResume(() => void refetch({ cancelRefetch: false }));
};
