import { useCallback } from 'react';
import { useProfileContext, useUserProgressContext } from '../session';

const PAUSE_MS = 3000;
const MOST_TRIES = 40;

/** The progress belongs to the level that the profile names, so it comes after it. */
export const useUpdateProfileAndProgress = () => {
  const { updateProfile } = useProfileContext();
  const { updateUserProgress } = useUserProgressContext();

  const updateProfileAndProgress = useCallback(async () => {
    const hasCome = await updateProfile();
    await updateUserProgress();
    if (hasCome) return;
    // Nobody waits for these, but until one succeeds the app offers an exam that was taken.
    const tryAgain = async (tries: number) => {
      if (await updateProfile()) await updateUserProgress();
      else if (tries < MOST_TRIES) setTimeout(tryAgain, PAUSE_MS, tries + 1);
    };
    setTimeout(tryAgain, PAUSE_MS, 1);
  }, [updateProfile, updateUserProgress]);

  return { updateProfileAndProgress };
};
