import { LevelTestStatus, type LevelTestType } from '@talkvane/shared-types';
import axios from 'axios';
import { useConfigContext } from '../config';
import { useProfileContext } from '../session';

export const useLevelTests = () => {
  const { kravelServiceUrl } = useConfigContext().config;
  const { contactId } = useProfileContext().profile;

  /** Whether the student can still take the test, which is possible until it is passed. */
  const getIsExamAvailable = async (levelTestType: LevelTestType, levelId: number | string) => {
    const { data } = await axios.get<{ status?: LevelTestStatus } | null>(
      `${kravelServiceUrl}/leveltests`,
      { params: { contactId, levelTestType, levelId } },
    );
    return data?.status !== LevelTestStatus.PASSED;
  };
  return { getIsExamAvailable };
};
