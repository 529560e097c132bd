import { useMemo } from 'react';
import { useUserProgressContext } from '../../session';

/** How many live classes the level still wants, for the section's header. */
export const useClassProgress = () => {
  const { liveClassTaken: taken, liveClassRequired: required } =
    useUserProgressContext().userProgress ?? {};
  return useMemo(() => ({ taken, required }), [taken, required]);
};
