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
    // A new profile may take away what is open, a test among it. So it comes when something that has
    // changed it says so, or to a page that loses nothing: `useFreshProfile`.
    staleTime: Infinity,
  });
