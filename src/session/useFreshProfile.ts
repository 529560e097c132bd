import { useIsInFront } from '@talkvane/components';
import { useOnAppResume } from '@talkvane/platform';
import { useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { environmentAtom } from '../config';
import { useLoginContext } from './LoginProvider';
import { profileQuery } from './profile-query';

/** Nobody does anything elsewhere in less. */
const OLD_MS = 60_000;

/**
 * For pages that a new profile takes nothing from: when they come to the front, they bring what the
 * student did on another device meanwhile.
 */
export const useFreshProfile = () => {
  const queries = useQueryClient();
  const environment = useAtomValue(environmentAtom);
  const personId = useLoginContext().user?.id;
  const isInFront = useIsInFront();
  const look = () => {
    if (isInFront && personId)
      void queries.prefetchQuery({ ...profileQuery(environment, personId), staleTime: OLD_MS });
  };
  useOnAppResume(look, [isInFront], true);
};
