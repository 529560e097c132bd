import { useQueries, useQuery } from '@tanstack/react-query';
import { useSlidesQuery } from './activity-player/queries';
import { CourseStatusType } from './course-status';
import { useLessonsQuery } from './useLessons';

/** The lesson to do next, and the two before it, which some like to repeat. */
const COUNT = 3;

/** Has the slides of the lessons that students open from the home come before a press. */
export const LessonsAhead = () => {
  const slidesQuery = useSlidesQuery();
  const { data: lessons = [] } = useQuery({ ...useLessonsQuery(), refetchOnMount: false });
  const next = lessons.findIndex(({ status }) => status !== CourseStatusType.COMPLETE);
  const near = lessons.slice(0, next < 0 ? undefined : next + 1).slice(-COUNT);
  const contents = near.flatMap(({ mediaData }) => mediaData || []);
  useQueries({ queries: contents.map((id) => ({ ...slidesQuery(id), staleTime: Infinity })) });
  return null;
};
