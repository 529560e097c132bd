import { log } from '@talkvane/platform';
import { path } from '@talkvane/services';
import { useQueryClient } from '@tanstack/react-query';
import axios from 'axios';
import { useConfigContext } from '../../config';
import { useLoginContext } from '../../session';
import { useErrands } from '../../unsent/useErrands';
import { LessonType } from '../course-lesson';
import { reloadLessons } from '../useLessons';

/**
 * Reports that a lesson has begun or ended. What comes back is the award of a finished lesson, or
 * nothing when the school didn't take the report; then it stays on the device for another attempt.
 * It outlives the screen that asks for it.
 */
export const useLessonProgress = () => {
  const queries = useQueryClient();
  const { kravelServiceUrl } = useConfigContext().config;
  const { user } = useLoginContext();
  const { send } = useErrands();

  const reportStart = async (id: number) => {
    try {
      await axios.put(kravelServiceUrl + path('/progress/init/lesson', user?.id ?? '', id));
      void reloadLessons(queries);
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
