import { useIsInFront } from '@talkvane/components';
import { log, useOnAppResume } from '@talkvane/platform';
import { uniqueList } from '@talkvane/utils';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useTeacherFeedbackApi, type FeedbackRequest } from './useTeacherFeedbackApi';
import { PAGE_SIZE, putPage } from './pages';

/** The student's requests to teachers, page by page. */
export const useFeedbackPages = () => {
  const { getFeedbackWithPage } = useTeacherFeedbackApi();
  const [pages, setPages] = useState<FeedbackRequest[][]>([]);
  const [busyWith, setBusyWith] = useState<'page' | 'refresh' | null>('page');
  const [hasLoaded, setHasLoaded] = useState(false);
  /** A further page could not be had. The list would ask for it again at once, without end. */
  const [isStuck, setIsStuck] = useState(false);
  /** The last page that arrived, and whether more can be had. */
  const reached = useRef({ page: 0, hasMore: false });
  /** What nobody waits for gives way to what a student asks for. */
  const latest = useRef<{ isAwaited: boolean } | null>(null);

  /** Resolves to whether it came, as far as it is still wanted. */
  const load = (page: number, isAwaited = true) => {
    const request = { isAwaited };
    latest.current = request;
    const isLatest = () => latest.current === request;
    return getFeedbackWithPage(page, PAGE_SIZE)
      .then(({ feedbackRequests, isLast }) => {
        if (!isLatest()) return true;
        reached.current = { page, hasMore: !isLast };
        setPages((before) => putPage(before, page, feedbackRequests, isLast));
        setHasLoaded(true);
        return true;
      })
      .catch((error) => {
        log.error('THERE HAS BEEN AN ERROR', error);
        if (!isLatest()) return true;
        if (page > 1) setIsStuck(true);
        return false;
      })
      .finally(() => {
        if (!isLatest()) return;
        latest.current = null;
        setBusyWith(null);
      });
  };

  // Teachers answer while the student is elsewhere, who may also have asked something new there.
  const isInFront = useIsInFront();
  const loadFirst = () => {
    if (isInFront && !latest.current) void load(1, false);
  };
  const showNews = useEffectEvent(loadFirst);
  useEffect(() => showNews(), [isInFront]);
  useOnAppResume(loadFirst);
  useEffect(
    () => () => {
      latest.current = null;
    },
    [],
  );

  const loadFor = (reason: 'page' | 'refresh', page: number) => {
    setBusyWith(reason);
    setIsStuck(false);
    return load(page);
  };
  // New ones push the others down, so that a page can end with what the next one begins with.
  const items = useMemo(() => uniqueList(pages.flat(), 'id'), [pages]);
  return {
    items,
    hasLoaded,
    busyWith,
    isStuck,
    fetchNextPage: () => {
      if (!latest.current?.isAwaited && reached.current.hasMore)
        void loadFor('page', reached.current.page + 1);
    },
    refresh: () => loadFor('refresh', 1),
  };
};
