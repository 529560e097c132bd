import { log } from '@talkvane/platform';
import { path } from '@talkvane/services';
import { useQueryClient } from '@tanstack/react-query';
import axios from 'axios';
import { useConfigContext } from '../../config';
import { useOfflineQueue } from '../../offline-queue/useOfflineQueue';
import { useLoginContext } from '../../session';
import { LessonType } from '../course-lesson';
import { invalidateLessons } from '../useLessons';

/**
 * Returns a function that reports the start or the completion of a lesson, even after its screen has closed.
 * For a completed lesson, it returns the award, or nothing if the report failed and was queued.
 */
export const useLessonProgress = () => {
  const queryClient = useQueryClient();
  const { kravelServiceUrl } = useConfigContext().config;
  const { user } = useLoginContext();
  const { send } = useOfflineQueue();

  const reportStart = async (id: number) => {
    try {
      await axios.put(kravelServiceUrl + path('/progress/init/lesson', user?.id ?? '', id));
      void invalidateLessons(queryClient);
    } catch (error) {
      log.error('The start of a lesson could not be reported', error);
    }
  };
  const reportEnd = async (id: number, type: LessonType) => {
    if (type === LessonType.UNIT_ASSESSMENT) await send({ type: 'Answers', id });
    return send({ type: 'Lesson', id });
  };
  return async (id: number, finished: boolean, type: LessonType) => {
    if (!finished) return void (await reportStart(id));
    return reportEnd(id, type);
  };
};
