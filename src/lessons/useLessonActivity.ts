import axios from 'axios';
import { useStableCallbacks } from '@talkvane/utils';
import { useConfigContext } from '../config';
import { useLoginContext } from '../session';
import type { CourseLesson } from './course-lesson';

/** Fetches the next lesson to do. The response has no `id` if there is none. */
export const useLessonActivity = () => {
  const { courseServiceHost } = useConfigContext().config;
  const contactId = useLoginContext().user?.contactId;
  return useStableCallbacks({
    fetchNextLessonActivity: async () => {
      const url = `${courseServiceHost}/lessons/current-lesson`;
      const params = { contactId, miniLesson: true };
      return (await axios.get<Partial<CourseLesson> | null>(url, { params })).data;
    },
  });
};

export const isLesson = (response?: Partial<CourseLesson> | null): response is CourseLesson =>
  !!response?.id;
