import { useOnAppResume } from '@talkvane/platform';
import { useQuery } from '@tanstack/react-query';
import { useToast } from '../../gamification';
import { useLoginContext } from '../../session';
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
  const { showCompletionToast } = useToast();
  const { refetch } = useQuery({
    queryKey: unsentLessonsKey(personId),
    queryFn: async () => {
      if (!personId) return 0;
      for (const { id, type } of await finishedLessons.waiting(personId)) {
        const award = await reportLessonProgress(id, true, type);
        // Over the limit is also what the school had heard of before its answer got lost.
        if (award && !award.overTheLimitActivity) showCompletionToast(award);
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
