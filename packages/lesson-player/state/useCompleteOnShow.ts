import { useEffect } from 'react';
import { useActivityContext } from './useActivity';

/** For what asks nothing of the student: the slide is done as soon as it is seen. */
export const useCompleteOnShow = () => {
  const { isCurrentActivityComplete, completeCurrentActivity } = useActivityContext();
  useEffect(() => {
    if (!isCurrentActivityComplete) completeCurrentActivity();
  }, [isCurrentActivityComplete, completeCurrentActivity]);
  return isCurrentActivityComplete;
};
