import { asList } from '@talkvane/services';
import { queryOptions, skipToken } from '@tanstack/react-query';
import axios from 'axios';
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
            return asList(data, 'id');
          }
        : skipToken,
    gcTime: 0,
    // The start asks ahead for the home, which need not ask again.
    staleTime: 10_000,
    // What stands in the place of lessons that failed must not ask again by itself.
    retryOnMount: false,
  });
};
