import { useQuery } from '@tanstack/react-query';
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

  const updateUserProgress = useCallback(async () => {
    await refetch();
  }, [refetch]);

  return useSteady({ userProgress: data, userProgressLoading: isLoading, updateUserProgress });
};

export const [UserProgressProvider, useUserProgressContext] = constate(useUserProgress);
