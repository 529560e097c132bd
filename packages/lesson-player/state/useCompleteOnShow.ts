import { useEffect } from 'react';
import { useActivityContext } from './useActivity';

/** Completes the slide as soon as it is shown. For slides without a question. */
export const useCompleteOnShow = () => {
  const { isCurrentActivityComplete, completeCurrentActivity } = useActivityContext();
  useEffect(() => {
    if (!isCurrentActivityComplete) completeCurrentActivity();
  }, [isCurrentActivityComplete, completeCurrentActivity]);
  return isCurrentActivityComplete;
};
