import { atom, useAtom } from 'jotai';

const showLessonMidLevelDialogAtom = atom(false);

/** Whether the student is to be asked into the test in the middle of a level; one flag for the app. */
export const useMidlevelDialog = () => {
  const [showLessonMidLevelDialog, setShow] = useAtom(showLessonMidLevelDialogAtom);
  /** Takes the school's answer to a quiz. */
  const showIfWanted = (assessment?: { showMidLevelTest?: boolean } | null) =>
    setShow(assessment?.showMidLevelTest === true);
  const hideLessonMidLevelDialog = () => setShow(false);

  return { showIfWanted, showLessonMidLevelDialog, hideLessonMidLevelDialog };
};
