import { log } from '@talkvane/platform';
import { isRefusal } from '@talkvane/services';
import { useQueryClient } from '@tanstack/react-query';
import { useLoginContext, useUserProgressContext } from '../../session';
import { LessonType } from '../course-lesson';
import { reloadLessons } from '../useLessons';
import { finishedLessons, unsentLessonsKey } from './finished-lessons';
import { useLessonProgressApi } from './useLessonProgressApi';
import { useMidlevelDialog } from './useMidlevelDialog';

/**
 * Reports that a lesson has begun or ended. What comes back is the award of a finished lesson, or
 * nothing when the school didn't take the report; then it stays on the device for another attempt.
 * It outlives the screen that asks for it.
 */
export const useLessonProgress = () => {
  const queries = useQueryClient();
  const { user } = useLoginContext();
  const { updateUserProgress } = useUserProgressContext();
  const { finishAssessment, reportProgress } = useLessonProgressApi();
  const { checkMidlevelTest } = useMidlevelDialog();

  /** Nobody waits for it: without a connection it ends only when that is back. */
  const refresh = async (finished: boolean) => {
    await reloadLessons(queries);
    if (finished) await updateUserProgress();
  };

  return async (lessonId: number, finished: boolean, type: LessonType) => {
    if (!user) return;
    if (finished) finishedLessons.keep(user.id, { id: lessonId, type });
    if (finished && type === LessonType.UNIT_ASSESSMENT) {
      try {
        await finishAssessment(lessonId);
        await checkMidlevelTest(lessonId);
      } catch (error) {
        log.error('A finished assessment could not be reported', error);
      }
    }
    try {
      const report = await reportProgress(lessonId, finished);
      if (finished) finishedLessons.forget(user.id, lessonId);
      void refresh(finished);
      return report;
    } catch (error) {
      log.error('The progress of a lesson could not be reported', error);
      if (!finished) return;
      if (isRefusal(error)) finishedLessons.forget(user.id, lessonId);
      else {
        finishedLessons.release(user.id, lessonId);
        queries.setQueryData<number>(unsentLessonsKey(user.id), (count = 0) => count + 1);
      }
    }
  };
};
