import type { Environment } from '@talkvane/platform';
import { PersonProfileService } from '@talkvane/services';
import { queryOptions, skipToken } from '@tanstack/react-query';

/** The student's profile. Prefetched, because the app waits for it when it starts. */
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
    // Never refetched automatically, because a changed profile may close the open screen, even during a test.
    // Screens without unsaved input refetch it with `useFreshProfile`.
    staleTime: Infinity,
  });
