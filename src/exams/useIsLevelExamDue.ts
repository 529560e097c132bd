import { useProfileContext, useUserProgressContext } from '../session';

/** Whether the student has a level exam to take. Free access has none, and the last one can be passed. */
export const useIsLevelExamDue = () => {
  const { lfa } = useProfileContext().profile;
  return !!useUserProgressContext().userProgress?.showLevelTest && !lfa;
};
