import { atom, useAtom } from 'jotai';

const showLessonMidLevelDialogAtom = atom(false);

/** Whether to invite the student to the test in the middle of a level. The whole app shares this flag. */
export const useMidlevelDialog = () => {
  const [showLessonMidLevelDialog, setShow] = useAtom(showLessonMidLevelDialogAtom);
  /** Shows the dialog if the server asks for this test in its response to a completed assessment. */
  const showIfRequested = (assessment?: { showMidLevelTest?: boolean } | null) =>
    setShow(assessment?.showMidLevelTest === true);
  const hideLessonMidLevelDialog = () => setShow(false);

  return { showIfRequested, showLessonMidLevelDialog, hideLessonMidLevelDialog };
};
