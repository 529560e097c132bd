import { skipToken, useQuery, type Query, type QueryClient } from '@tanstack/react-query';
import { useConfigContext } from '../config';
import { useIsBetaTester, useIsMiniLessonBetaTester, useLoginContext } from '../session';
import { lessonsQuery } from './lessons-query';

/** The lessons that the home and the unit index ask for. */
const showsLessons = {
  predicate: ({ queryKey: [name] }: Query) =>
    ['lessons', 'user-levels', 'unit-index-progress'].includes(`${name}`),
};

/** Loads the lessons anew, after one has ended and at another level. */
export const reloadLessons = async (queries: QueryClient) => {
  // A first answer on its way would count as new.
  await queries.cancelQueries(showsLessons);
  await queries.invalidateQueries(showsLessons);
};

export const useLessonsQuery = () => {
  const { courseServiceHost } = useConfigContext().config;
  const contactId = useLoginContext().user?.contactId;
  return lessonsQuery({ courseServiceHost, contactId, ...useIsMiniLessonBetaTester() });
};

export const useLessons = () => {
  const query = useLessonsQuery();
  const { data: lessons, error, errorUpdateCount, refetch } = useQuery(query);
  const kind = useIsBetaTester('MINI_LESSON');
  // A failure lasts until the answer is there, also while it is asked for once more. The first one may
  // be the start's, after which the home asks again by itself.
  const isKindLost = !kind.data && kind.errorUpdateCount > 1;
  const lessonsError = !!error || isKindLost || (!lessons && errorUpdateCount > 0);
  const isKnown = query.queryFn !== skipToken;
  const getLessons = async () => void (await (isKnown ? refetch() : kind.refetch()));
  return { lessons, lessonsError, getLessons };
};
