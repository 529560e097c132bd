import { log } from '@talkvane/platform';
import { useInfiniteQuery } from '@tanstack/react-query';
import { useTeacherFeedbackApi } from '../../notifications/feedback/useTeacherFeedbackApi';
import { useLoginContext } from '../../session';

const PAGE_SIZE = 20;

/** The student's requests to teachers, page by page. */
export const useFeedbackPages = () => {
  const { getFeedbackWithPage } = useTeacherFeedbackApi();
  return useInfiniteQuery({
    queryKey: ['feedback-requests', useLoginContext().user?.id],
    queryFn: ({ pageParam }) =>
      getFeedbackWithPage(pageParam, PAGE_SIZE).catch((error) => {
        log.error('THERE HAS BEEN AN ERROR', error);
        throw error;
      }),
    initialPageParam: 1,
    getNextPageParam: ({ feedbackRequests }, pages) =>
      feedbackRequests.length < PAGE_SIZE ? undefined : pages.length + 1,
    // A rating is kept in the record that the list has; only the student asks for new ones.
    staleTime: Infinity,
    refetchInterval: false,
  });
};
