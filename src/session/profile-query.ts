import type { Environment } from '@talkvane/platform';
import { PersonProfileService } from '@talkvane/services';
import { queryOptions, skipToken } from '@tanstack/react-query';

/** The student's profile, which every signed-in start waits for; the root may ask ahead. */
export const profileQuery = (environment: Environment, personId: number | undefined) =>
  queryOptions({
    queryKey: ['profileData', environment, personId],
    queryFn: personId
      ? async () => {
          const answer = await PersonProfileService.getLiteProfileById(environment, personId);
          if (!answer.id) throw new Error('Missing data id on use-profile.context');
          return answer;
        }
      : skipToken,
    // The profile is loaded again when it is told to: what changes it knows so.
    staleTime: Infinity,
  });
