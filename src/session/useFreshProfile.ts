import { useIsScreenFocused } from '@talkvane/components';
import { useOnAppResume } from '@talkvane/platform';
import { useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { environmentAtom } from '../config';
import { useLoginContext } from './LoginProvider';
import { profileQuery } from './profile-query';

/** The age from which a profile is refetched. A student rarely changes it on another device within a minute. */
const STALE_TIME_MS = 60_000;

/**
 * Refetches the profile when the page gets the focus or the app resumes, because the student may have used
 * another device. Only for pages without unsaved input, because a changed profile may close the page.
 */
export const useFreshProfile = () => {
  const queryClient = useQueryClient();
  const environment = useAtomValue(environmentAtom);
  const personId = useLoginContext().user?.id;
  const isFocused = useIsScreenFocused();
  const refetchIfStale = () => {
    if (isFocused && personId)
      void queryClient.prefetchQuery({
        ...profileQuery(environment, personId),
        staleTime: STALE_TIME_MS,
      });
  };
  useOnAppResume(refetchIfStale, [isFocused], true);
};
