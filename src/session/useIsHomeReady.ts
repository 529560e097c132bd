import { useQuery } from '@tanstack/react-query';
import { useConfigContext } from '../config';
import { useIsBetaTester } from './beta-flags';
import { useLoginContext } from './LoginProvider';
import { userProgressQuery } from './user-progress-query';

/**
 * Whether the data that determines the home's layout has loaded or failed. Data that arrives later can
 * replace sections or move them down.
 */
export const useIsHomeReady = () => {
  const { config } = useConfigContext();
  const { user } = useLoginContext();
  const queries = [
    useIsBetaTester('GAMIFICATION'),
    useIsBetaTester('MINI_LESSON'),
    useIsBetaTester('PC_REVAMP'),
    useQuery(userProgressQuery(config.progressServiceUrl, user ?? undefined)),
  ];
  return !queries.some(({ isLoading }) => isLoading);
};
