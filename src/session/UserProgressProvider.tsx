import { useQuery, useQueryClient } from '@tanstack/react-query';
import axios from 'axios';
import constate from 'constate';
import { useCallback, useEffect } from 'react';
import { errorReports } from '@talkvane/platform';
import { asRecord } from '@talkvane/services';
import { useSteady } from '@talkvane/utils';
import { useConfigContext } from '../config';
import { useLoginContext } from './LoginProvider';

/** How far the student is in the current level. */
export type UserProgress = Partial<{
  levelNumber: number | string;
  nextLevelNumber: number;
  levelProgressPercent: number;
  unitTaken: number;
  unitRequired: number;
  unitProgressPercent: number;
  lessonTaken: number;
  lessonRequired: number;
  liveClassTaken: number;
  liveClassRequired: number;
  liveClassProgressPercent: number;
  practiceTaken: number;
  practiceRequired: number;
  practiceProgressPercent: number;
  /** The test at the end of the level is due. */
  showLevelTest: boolean;
}>;

const useUserProgress = () => {
  const { config } = useConfigContext();
  const { user } = useLoginContext();
  const queries = useQueryClient();
  const { data, isLoading, refetch } = useQuery({
    queryKey: ['user-progress', user?.id],
    queryFn: async () => {
      const params = { personId: user?.id, contactId: user?.contactId };
      const url = `${config.progressServiceUrl}/v1/progresses`;
      return asRecord((await axios.get<UserProgress>(url, { params })).data);
    },
    enabled: !!user?.id,
  });

  useEffect(() => {
    if (data) errorReports.setContext('userProgress', data);
  }, [data]);

  const userId = user?.id;
  const updateUserProgress = useCallback(async () => {
    // A first answer that is on its way may be older than what the student has just done.
    await queries.cancelQueries({ queryKey: ['user-progress', userId] });
    // The counters over all levels stand beside it.
    void queries.invalidateQueries({ queryKey: ['activities'] });
    await refetch();
  }, [queries, userId, refetch]);

  return useSteady({ userProgress: data, userProgressLoading: isLoading, updateUserProgress });
};

export const [UserProgressProvider, useUserProgressContext] = constate(useUserProgress);
