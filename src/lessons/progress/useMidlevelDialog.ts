import { atom, useAtom } from 'jotai';
import { useLessonProgressApi } from './useLessonProgressApi';

const showLessonMidLevelDialogAtom = atom(false);

/** Whether the student is to be asked into the test in the middle of a level; one flag for the app. */
export const useMidlevelDialog = () => {
  const [showLessonMidLevelDialog, setShow] = useAtom(showLessonMidLevelDialogAtom);
  const { fetchAssessment } = useLessonProgressApi();

  const checkMidlevelTest = async (lessonId: number) => {
    const assessment = await fetchAssessment(lessonId);
    setShow(assessment?.showMidLevelTest === true);
  };
  const hideLessonMidLevelDialog = () => setShow(false);

  return { checkMidlevelTest, showLessonMidLevelDialog, hideLessonMidLevelDialog };
};
