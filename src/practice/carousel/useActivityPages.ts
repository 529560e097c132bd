import { log } from '@talkvane/platform';
import { replaceItemsInList, uniqueList } from '@talkvane/utils';
import { useCallback, useRef, useState } from 'react';
import { useToast } from '../../gamification/awards/useToast';
import { animateCarouselCard } from '../../home/carousel/animateCarouselCard';
import { useFetchPromise } from '../../session';
import type { ImmersionCourse } from '../immersion-course';
import { useErrands, useOnReturn } from './errands';
import { useReportUserActivityProgressApi } from './useReportUserActivityProgressApi';

export const PAGE_SIZE = 20;

export type UpdateActivityProgress = (
  id: number | string | undefined,
  completed?: boolean,
  seconds?: number,
) => Promise<void>;

const pageOf = (count: number) => Math.ceil(count / PAGE_SIZE);

/** The activities of a carousel, which grow page by page and follow what the student does. */
export const useActivityPages = (fetch: (page: number) => Promise<ImmersionCourse[]>) => {
  const [{ loading }, load] = useFetchPromise(fetch);
  const { reportUserActivityProgress } = useReportUserActivityProgressApi();
  const { showCompletionToast } = useToast();
  const [items, setItems] = useState<ImmersionCourse[]>();
  const [isAllDone, setAllDone] = useState(false);
  /** Activities report back minutes after they were opened, when the list may be another one. */
  const latest = useRef<ImmersionCourse[]>([]);
  /** The last page that came; one that failed is asked for again. */
  const page = useRef(0);
  const isAtEnd = useRef(false);

  const show = useCallback((list: ImmersionCourse[]) => {
    const next = uniqueList(list, 'id');
    if (latest.current.length && !next.length) setAllDone(true);
    latest.current = next;
    setItems(next);
  }, []);

  const fetchForPage = useCallback(
    async (wanted: number) => {
      const fresh = await load(wanted);
      if (!fresh) return;
      page.current = wanted;
      if (!fresh.length || fresh.length % PAGE_SIZE) isAtEnd.current = true;
      show([...latest.current, ...fresh]);
    },
    [load, show],
  );

  // Without a first page students see empty cards.
  useOnReturn(() => {
    if (!loading && !page.current) void fetchForPage(1);
  });

  const fetchNextPage = () => {
    if (!loading && !isAtEnd.current) void fetchForPage(page.current + 1);
  };

  const saveProgress = async (id: number | string, completed: boolean, seconds: number) => {
    const index = latest.current.findIndex((item) => item.id === id);
    if (index < 0) return;
    const award = await reportUserActivityProgress(id, completed, seconds);
    const itsPage = pageOf(index + 1);
    const fresh = await load(itsPage);
    if (!fresh) return;
    if (award) showCompletionToast(award);
    const before = latest.current;
    const start = (itsPage - 1) * PAGE_SIZE;
    animateCarouselCard();
    show(replaceItemsInList(before, fresh, start, start + PAGE_SIZE - 1));
    const last = pageOf(before.length);
    if (last !== page.current) await fetchForPage(last);
  };
  const runErrand = useErrands();
  const updateActivityProgress: UpdateActivityProgress = async (
    id,
    completed = false,
    seconds = 0,
  ) => {
    if (id === undefined) return;
    const save = () => saveProgress(id, completed, seconds);
    if (completed) return runErrand(save);
    // Late, it would say that what was finished since is not.
    await save().catch((error) => log.error(`The time on activity ${id} is lost`, error));
  };

  return { items, isAllDone, fetchNextPage, updateActivityProgress };
};
