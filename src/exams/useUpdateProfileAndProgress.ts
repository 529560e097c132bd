import { useCallback } from 'react';
import { useProfileContext, useUserProgressContext } from '../session';

/** The progress belongs to the level that the profile names, so it comes after it. */
export const useUpdateProfileAndProgress = () => {
  const { updateProfile } = useProfileContext();
  const { updateUserProgress } = useUserProgressContext();
  const updateProfileAndProgress = useCallback(async () => {
    await updateProfile();
    await updateUserProgress();
  }, [updateProfile, updateUserProgress]);
  return { updateProfileAndProgress };
};
