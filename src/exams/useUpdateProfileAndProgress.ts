import { pauseAfter } from '@talkvane/platform';
import type { StudentProfile } from '@talkvane/shared-types';
import { useQueryClient } from '@tanstack/react-query';
import { useRefreshGame } from '../gamification';
import { reloadLessons } from '../lessons/useLessons';
import { useProfileContext, useUserProgressContext } from '../session';

const FIRST_PAUSE_MS = 1000;
const MOST_TRIES = 10;
/** How long an exam that has ended stays on the screen for what comes after it. */
const PATIENCE_MS = 5000;

const pause = (ms: number) => new Promise<void>((done) => setTimeout(done, ms));

/** What a profile says once the school has counted the placement test. */
export const isPlaced = ({ vtPlacementTestTaken }: StudentProfile) => !!vtPlacementTestTaken;

/**
 * The progress and the lessons belong to the level that the profile names, so they come after it.
 */
export const useUpdateProfileAndProgress = () => {
  const { updateProfile } = useProfileContext();
  const { updateUserProgress } = useUserProgressContext();
  const refreshGame = useRefreshGame();
  const queries = useQueryClient();

  const update = async (isNew: (profile: StudentProfile) => boolean, tries = 1) => {
    const profile = await updateProfile();
    void reloadLessons(queries);
    // A passed level brings miles.
    refreshGame();
    await updateUserProgress();
    if ((profile && isNew(profile)) || tries === MOST_TRIES) return;
    await pause(pauseAfter(tries, FIRST_PAUSE_MS));
    await update(isNew, tries + 1);
  };

  return {
    /**
     * Goes on after a while, but until a new profile has come the app offers an exam that was taken. An
     * answer can be older than the exam's result: whoever knows what that changes says so.
     */
    updateProfileAndProgress: (isNew = (_profile: StudentProfile) => true) =>
      Promise.race([update(isNew), pause(PATIENCE_MS)]),
  };
};
