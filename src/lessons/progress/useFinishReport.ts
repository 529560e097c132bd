import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { GamificationAward } from '../../gamification';
import { useLoginContext } from '../../session';
import { useLeaving } from '../../ui';
import type { CourseLesson } from '../course-lesson';
import { finishedWork } from './finished-work';
import { useFinishedWork } from './useFinishedWork';
import { useLessonProgress } from './useLessonProgress';

/**
 * Holds the lesson that was played to its end, and reports it once: when the screen says so, else
 * as it closes.
 */
export const useFinishReport = (onLeft?: (award: GamificationAward) => void) => {
  const navigation = useNavigation();
  const { user } = useLoginContext();
  const reportLessonProgress = useLessonProgress();
  const { keep } = useFinishedWork();
  const finished = useRef<CourseLesson>(undefined);

  const markFinished = (lesson: CourseLesson) => {
    finished.current = lesson;
    keep({ id: lesson.id, type: lesson.type });
  };

  const reportFinished = (lesson: CourseLesson) => {
    finished.current = undefined;
    return reportLessonProgress(lesson.id, true, lesson.type);
  };

  /** Whether the device has the lesson; the school may also have taken its report without a word. */
  const isKept = async (lesson: CourseLesson) => {
    if (!user || (await finishedWork.left(user.id)).isFleeting) return false;
    return (await finishedWork.waiting(user.id)).some(({ id }) => id === lesson.id);
  };

  useLeaving(navigation, async () => {
    if (!finished.current) return;
    const award = await reportFinished(finished.current);
    if (award) onLeft?.(award);
  });

  return { markFinished, reportFinished, isKept, reportLessonProgress };
};
