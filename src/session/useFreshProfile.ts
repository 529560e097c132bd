import { useIsScreenFocused } from '@talkvane/components';
import { useOnAppResume } from '@talkvane/platform';
import { useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { environmentAtom } from '../config';
import { useLoginContext } from './LoginProvider';
import { profileQuery } from './profile-query';

/** The profile isn't refetched more often, because nobody changes much on another device in a minute. */
const STALE_TIME_MS = 60_000;

/**
 * Refetches the profile when the page gets the focus or the app resumes, because the student may have used
 * another device. Only for pages that lose nothing if the profile changes.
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
