import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { GamificationAward } from '../../gamification';
import { useLeaving } from '../../ui';
import { useErrands } from '../../unsent/useErrands';
import { LessonType, type CourseLesson } from '../course-lesson';
import { useLessonProgress } from './useLessonProgress';

/**
 * Holds the lesson that was played to its end, and reports it once: when the screen says so, else
 * as it closes, or with the app.
 */
export const useFinishReport = (onLeft?: (award: GamificationAward) => void) => {
  const navigation = useNavigation();
  const reportLessonProgress = useLessonProgress();
  const { hold } = useErrands();
  const finished = useRef<CourseLesson>(undefined);

  const markFinished = (lesson: CourseLesson) => {
    const { id, type, title } = lesson;
    finished.current = lesson;
    if (type === LessonType.UNIT_ASSESSMENT) hold({ type: 'Answers', id });
    hold({ type: 'Lesson', id, title });
  };

  const reportFinished = ({ id, type }: CourseLesson) => {
    finished.current = undefined;
    return reportLessonProgress(id, true, type);
  };

  useLeaving(navigation, async () => {
    if (!finished.current) return;
    const award = await reportFinished(finished.current);
    if (award) onLeft?.(award);
  });

  return { markFinished, reportFinished, reportLessonProgress };
};
