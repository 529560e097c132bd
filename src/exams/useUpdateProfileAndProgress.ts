import { useQueryClient } from '@tanstack/react-query';
import { useRefreshGame } from '../gamification';
import { reloadLessons } from '../lessons/useLessons';
import { useProfileContext, useUserProgressContext } from '../session';

const PAUSE_MS = 3000;
const MOST_TRIES = 40;

/**
 * The progress and the lessons belong to the level that the profile names, so they come after it.
 */
export const useUpdateProfileAndProgress = () => {
  const { updateProfile } = useProfileContext();
  const { updateUserProgress } = useUserProgressContext();
  const refreshGame = useRefreshGame();
  const queries = useQueryClient();

  const updateProfileAndProgress = async () => {
    const updateCourse = () => {
      void reloadLessons(queries);
      // A passed level brings miles.
      refreshGame();
      return updateUserProgress();
    };
    const hasCome = await updateProfile();
    await updateCourse();
    if (hasCome) return;
    // Nobody waits for these tries, but until one succeeds the app offers an exam that was taken.
    const tryAgain = async (tries: number) => {
      if (await updateProfile()) await updateCourse();
      else if (tries < MOST_TRIES) setTimeout(tryAgain, PAUSE_MS, tries + 1);
    };
    setTimeout(tryAgain, PAUSE_MS, 1);
  };

  return { updateProfileAndProgress };
};
