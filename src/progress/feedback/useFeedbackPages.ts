import { useIsFocused } from '@react-navigation/native';
import { log } from '@talkvane/platform';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  useTeacherFeedbackApi,
  type FeedbackRequest,
} from '../../notifications/feedback/useTeacherFeedbackApi';
import { isLastPage, PAGE_SIZE, putPage } from './pages';

/** The student's requests to teachers, page by page. */
export const useFeedbackPages = () => {
  const { getFeedbackWithPage } = useTeacherFeedbackApi();
  const [items, setItems] = useState<FeedbackRequest[]>([]);
  const [busyWith, setBusyWith] = useState<'page' | 'refresh' | null>('page');
  const [hasLoaded, setHasLoaded] = useState(false);
  /** The last page that arrived, and whether more can be had. */
  const reached = useRef({ page: 0, hasMore: false });
  const latest = useRef<object | null>(null);

  /** Of what is `held`, no page has to come again while the first one is still the same. */
  const load = (page: number, held: FeedbackRequest[] = []) => {
    const request = {};
    latest.current = request;
    const isLatest = () => latest.current === request;
    return getFeedbackWithPage(page, PAGE_SIZE)
      .then(({ feedbackRequests }) => {
        if (!isLatest()) return;
        const isLast = isLastPage(feedbackRequests);
        const isSame = feedbackRequests.every(({ id }, place) => id === held[place]?.id);
        if (isLast || !isSame) reached.current = { page, hasMore: !isLast };
        // The last try for a further page may have failed.
        else reached.current.hasMore = held.length >= reached.current.page * PAGE_SIZE;
        setItems((before) => putPage(before, page, feedbackRequests));
        setHasLoaded(true);
      })
      .catch((error) => {
        log.error('THERE HAS BEEN AN ERROR', error);
        // The list would ask for it again at once, without end.
        if (isLatest() && page > 1) reached.current.hasMore = false;
      })
      .finally(() => {
        if (!isLatest()) return;
        latest.current = null;
        setBusyWith(null);
      });
  };

  const isFocused = useIsFocused();
  const loadFirst = useEffectEvent(() => void load(1, items));
  // A teacher may have written while the student was elsewhere.
  useEffect(() => {
    if (isFocused) loadFirst();
    return () => {
      latest.current = null;
    };
  }, [isFocused]);

  return {
    items,
    hasLoaded,
    busyWith,
    fetchNextPage: () => {
      if (latest.current || !reached.current.hasMore) return;
      setBusyWith('page');
      void load(reached.current.page + 1);
    },
    refresh: () => {
      setBusyWith('refresh');
      return load(1);
    },
  };
};
