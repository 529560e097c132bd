import type { Environment } from '@talkvane/platform';
import { PersonProfileService } from '@talkvane/services';
import { queryOptions, skipToken } from '@tanstack/react-query';

/** The student's profile. Prefetched at start-up, because every signed-in start waits for it. */
export const profileQuery = (environment: Environment, personId: number | undefined) =>
  queryOptions({
    queryKey: ['profileData', environment, personId],
    queryFn: personId
      ? async () => {
          const response = await PersonProfileService.getLiteProfileById(environment, personId);
          if (!response.id) throw new Error('Missing data id on use-profile.context');
          return response;
        }
      : skipToken,
    // Never stale, because a new profile may close the open screen, even during a test. Only changes in the
    // app refetch it, and `useFreshProfile` on pages that lose nothing.
    staleTime: Infinity,
  });
