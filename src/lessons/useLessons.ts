import {
  queryOptions,
  skipToken,
  useQuery,
  type Query,
  type QueryClient,
} from '@tanstack/react-query';
import axios from 'axios';
import { useConfigContext } from '../config';
import { useIsBetaTester, useIsMiniLessonBetaTester, useLoginContext } from '../session';
import type { CourseLesson } from './course-lesson';

type Asked = {
  courseServiceHost: string;
  contactId: string | undefined;
  /** Whether the student has mini lessons; null until the school has said so. */
  isMiniLessonUser: boolean | null;
};

/** The student's lessons as every screen shares them; asked for once it is known which to ask for. */
export const lessonsQuery = ({ courseServiceHost, contactId, isMiniLessonUser }: Asked) => {
  const params = {
    filteredStatuses: isMiniLessonUser ? '' : 'ACTIVE, NOT_STARTED',
    contactId,
    miniLesson: isMiniLessonUser,
  };
  return queryOptions({
    queryKey: ['lessons', params],
    queryFn:
      contactId && isMiniLessonUser !== null
        ? async () => {
            const { data } = await axios.get<CourseLesson[]>(`${courseServiceHost}/lessons`, {
              params,
            });
            if (!Array.isArray(data)) throw new Error('The lessons came in an unknown form');
            return data;
          }
        : skipToken,
    gcTime: 0,
    // The start asks ahead for the home, which need not ask again.
    staleTime: 10_000,
    // What stands in the place of lessons that failed must not ask again by itself.
    retryOnMount: false,
  });
};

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
