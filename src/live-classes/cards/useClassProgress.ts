import { useMemo } from 'react';
import { useUserProgressContext } from '../../session';

/** The number of live classes taken and required in this level, for the section's header. */
export const useClassProgress = () => {
  const { liveClassTaken: taken, liveClassRequired: required } =
    useUserProgressContext().userProgress ?? {};
  return useMemo(() => ({ taken, required }), [taken, required]);
};
