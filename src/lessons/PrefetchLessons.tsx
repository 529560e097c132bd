import { useQueries, useQuery } from '@tanstack/react-query';
import { useSlidesQuery } from './activity-player/queries';
import { CourseStatusType } from './course-status';
import { useLessonsQuery } from './useLessons';

/** Number of lessons: the next one to do, and the two before it, because some students repeat them. */
const COUNT = 3;

/** Prefetches the slides of the lessons that students are likely to open from the home. */
export const PrefetchLessons = () => {
  const slidesQuery = useSlidesQuery();
  const { data: lessons = [] } = useQuery({ ...useLessonsQuery(), refetchOnMount: false });
  const next = lessons.findIndex(({ status }) => status !== CourseStatusType.COMPLETE);
  const near = lessons.slice(0, next < 0 ? undefined : next + 1).slice(-COUNT);
  const contents = near.flatMap(({ mediaData }) => mediaData || []);
  useQueries({ queries: contents.map((id) => ({ ...slidesQuery(id), staleTime: Infinity })) });
  return null;
};
