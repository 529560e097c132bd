import axios from 'axios';
import { useSteadyActions } from '@talkvane/utils';
import { useConfigContext } from '../config';
import { useLoginContext } from '../session';
import type { CourseLesson } from './course-lesson';

/** Asks for the lesson to do next; it comes without an `id` when there is none. */
export const useLessonActivity = () => {
  const { courseServiceHost } = useConfigContext().config;
  const contactId = useLoginContext().user?.contactId;
  return useSteadyActions({
    fetchNextLessonActivity: async () => {
      const url = `${courseServiceHost}/lessons/current-lesson`;
      const params = { contactId, miniLesson: true };
      return (await axios.get<Partial<CourseLesson> | null>(url, { params })).data;
    },
  });
};

export const isLesson = (answer?: Partial<CourseLesson> | null): answer is CourseLesson =>
  !!answer?.id;
