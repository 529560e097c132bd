import { useQuery, useQueryClient } from '@tanstack/react-query';
import constate from 'constate';
import { useCallback, useEffect } from 'react';
import { errorReports } from '@talkvane/platform';
import { useSteady } from '@talkvane/utils';
import { useConfigContext } from '../config';
import { useLoginContext } from './LoginProvider';
import { userProgressQuery } from './user-progress-query';

const useUserProgress = () => {
  const { config } = useConfigContext();
  const { user } = useLoginContext();
  const queries = useQueryClient();
  const { data, isLoading, refetch } = useQuery(
    userProgressQuery(config.progressServiceUrl, user ?? undefined),
  );

  useEffect(() => {
    if (data) errorReports.setContext('userProgress', data);
  }, [data]);

  const userId = user?.id;
  /** Resolves to what came, or to nothing. */
  const updateUserProgress = useCallback(async () => {
    // The counters over all levels stand beside it.
    void queries.invalidateQueries({ queryKey: ['activities'] });
    // A first answer that is on its way may be older than what the student has just done.
    await queries.cancelQueries({ queryKey: ['user-progress', userId] });
    const { isSuccess, data: fresh } = await refetch();
    return isSuccess ? fresh : undefined;
  }, [queries, userId, refetch]);

  return useSteady({ userProgress: data, userProgressLoading: isLoading, updateUserProgress });
};

export const [UserProgressProvider, useUserProgressContext] = constate(useUserProgress);
