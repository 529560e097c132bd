import { log } from '@talkvane/platform';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTeacherFeedbackApi, type FeedbackRequest } from './useTeacherFeedbackApi';
import { isLastPage, PAGE_SIZE, putPage } from './pages';

/** The student's requests to teachers, page by page. */
export const useFeedbackPages = () => {
  const { getFeedbackWithPage } = useTeacherFeedbackApi();
  const [items, setItems] = useState<FeedbackRequest[]>([]);
  const [busyWith, setBusyWith] = useState<'page' | 'refresh' | null>('page');
  const [hasLoaded, setHasLoaded] = useState(false);
  /** A further page could not be had. The list would ask for it again at once, without end. */
  const [isStuck, setIsStuck] = useState(false);
  /** The last page that arrived, and whether more can be had. */
  const reached = useRef({ page: 0, hasMore: false });
  const latest = useRef<object | null>(null);

  /** Resolves to whether it came, as far as it is still wanted. */
  const load = (page: number) => {
    const request = {};
    latest.current = request;
    const isLatest = () => latest.current === request;
    return getFeedbackWithPage(page, PAGE_SIZE)
      .then(({ feedbackRequests }) => {
        if (!isLatest()) return true;
        reached.current = { page, hasMore: !isLastPage(feedbackRequests) };
        setItems((before) => putPage(before, page, feedbackRequests));
        setHasLoaded(true);
        return true;
      })
      .catch((error) => {
        log.error('THERE HAS BEEN AN ERROR', error);
        if (!isLatest()) return true;
        setIsStuck(page > 1);
        return false;
      })
      .finally(() => {
        if (!isLatest()) return;
        latest.current = null;
        setBusyWith(null);
      });
  };

  const loadFirst = useEffectEvent(() => void load(1));
  useEffect(() => {
    loadFirst();
    return () => {
      latest.current = null;
    };
  }, []);

  const loadFor = (reason: 'page' | 'refresh', page: number) => {
    setBusyWith(reason);
    setIsStuck(false);
    return load(page);
  };
  return {
    items,
    hasLoaded,
    busyWith,
    isStuck,
    fetchNextPage: () => {
      if (!latest.current && reached.current.hasMore)
        void loadFor('page', reached.current.page + 1);
    },
    refresh: () => loadFor('refresh', 1),
  };
};
