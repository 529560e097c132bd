import { atom, useAtom } from 'jotai';
import { useCallback } from 'react';
import { useLessonProgressApi } from './useLessonProgressApi';

const showLessonMidLevelDialogAtom = atom(false);

/** Whether the student is to be asked into the test in the middle of a level; one flag for the app. */
export const useMidlevelDialog = () => {
  const [showLessonMidLevelDialog, setShow] = useAtom(showLessonMidLevelDialogAtom);
  const { fetchAssessment } = useLessonProgressApi();

  const checkMidlevelTest = useCallback(
    async (lessonId: number) => {
      const assessment = await fetchAssessment(lessonId);
      setShow(assessment?.showMidLevelTest === true);
    },
    [fetchAssessment, setShow],
  );
  const hideLessonMidLevelDialog = useCallback(() => setShow(false), [setShow]);

  return { checkMidlevelTest, showLessonMidLevelDialog, hideLessonMidLevelDialog };
};
