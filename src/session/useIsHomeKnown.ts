import { useQuery } from '@tanstack/react-query';
import { useConfigContext } from '../config';
import { useIsBetaTester } from './beta-flags';
import { useLoginContext } from './LoginProvider';
import { userProgressQuery } from './user-progress-query';

/**
 * Whether the school has answered, or failed to, what a student's home is built by: late flags would
 * exchange its parts, and a late progress push them down below the way to the level's exam.
 */
export const useIsHomeKnown = () => {
  const { config } = useConfigContext();
  const { user } = useLoginContext();
  const answers = [
    useIsBetaTester('GAMIFICATION'),
    useIsBetaTester('MINI_LESSON'),
    useIsBetaTester('PC_REVAMP'),
    useQuery(userProgressQuery(config.progressServiceUrl, user ?? undefined)),
  ];
  return !answers.some(({ isLoading }) => isLoading);
};
