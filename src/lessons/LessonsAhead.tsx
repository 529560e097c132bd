import { fetchIcons } from '@talkvane/components';
import { fetchPicture } from '@talkvane/lesson-player';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useSlidesQuery } from './activity-player/queries';
import { CourseStatusType } from './course-status';
import { useLessonsQuery } from './useLessons';

/** The lesson to do next, and the two before it, which some like to repeat. */
const COUNT = 3;

/** Has the slides of the lessons that students open from the home come before a press. */
export const LessonsAhead = () => {
  const queries = useQueryClient();
  const slidesQuery = useSlidesQuery();
  const { data: lessons = [] } = useQuery({ ...useLessonsQuery(), refetchOnMount: false });
  const next = lessons.findIndex(({ status }) => status !== CourseStatusType.COMPLETE);
  const near = lessons.slice(0, next < 0 ? undefined : next + 1).slice(-COUNT);
  const contents = near.flatMap(({ mediaData }) => mediaData || []).join();

  useEffect(fetchIcons, []);
  useEffect(() => {
    let isThere = true;
    const fetchAll = async () => {
      for (const id of contents.split(',').reverse()) {
        if (!isThere || !id) return;
        const query = slidesQuery(id);
        await queries.prefetchQuery({ ...query, staleTime: Infinity, gcTime: Infinity });
        const picture = queries.getQueryData(query.queryKey)?.[0]?.image;
        if (picture) await fetchPicture(picture);
      }
    };
    void fetchAll();
    return () => {
      isThere = false;
    };
  }, [queries, slidesQuery, contents]);
  return null;
};
