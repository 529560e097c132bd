import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { GamificationAward } from '../../gamification';
import { useOfflineQueue } from '../../offline-queue/useOfflineQueue';
import { useOnScreenRemoved } from '../../ui';
import { LessonType, type CourseLesson } from '../course-lesson';
import { useLessonProgress } from './useLessonProgress';

/**
 * Reports a completed lesson exactly once: when the screen calls `reportFinished`, otherwise when the screen
 * closes or the app goes to the background.
 */
export const useFinishReport = (onAward?: (award: GamificationAward) => void) => {
  const navigation = useNavigation();
  const reportLessonProgress = useLessonProgress();
  const { queueForLater } = useOfflineQueue();
  const finished = useRef<CourseLesson>(undefined);

  const markFinished = (lesson: CourseLesson) => {
    const { id, type, title } = lesson;
    finished.current = lesson;
    if (type === LessonType.UNIT_ASSESSMENT) queueForLater({ type: 'Answers', id });
    queueForLater({ type: 'Lesson', id, title });
  };

  const reportFinished = ({ id, type }: CourseLesson) => {
    finished.current = undefined;
    return reportLessonProgress(id, true, type);
  };

  useOnScreenRemoved(navigation, async () => {
    if (!finished.current) return;
    const award = await reportFinished(finished.current);
    if (award) onAward?.(award);
  });

  return { markFinished, reportFinished, reportLessonProgress };
};
