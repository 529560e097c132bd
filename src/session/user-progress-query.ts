import { asRecord } from '@talkvane/services';
import { queryOptions, skipToken } from '@tanstack/react-query';
import axios from 'axios';
import type { SessionUser } from './login-state';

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
  /** Whether the test at the end of the level is due. */
  showLevelTest: boolean;
}>;

/** The student's progress. Prefetched at start-up, because the top of the home shows it. */
export const userProgressQuery = (
  progressServiceUrl: string,
  user: Pick<SessionUser, 'id' | 'contactId'> | undefined,
) =>
  queryOptions({
    queryKey: ['user-progress', user?.id],
    queryFn: user?.id
      ? async () => {
          const params = { personId: user.id, contactId: user.contactId };
          const url = `${progressServiceUrl}/v1/progresses`;
          return asRecord((await axios.get<UserProgress>(url, { params })).data);
        }
      : skipToken,
    // Lets the home reuse the response that was prefetched at start-up.
    staleTime: 10_000,
    refetchOnWindowFocus: 'always',
  });
