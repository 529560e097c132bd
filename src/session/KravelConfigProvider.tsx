import { useQuery } from '@tanstack/react-query';
import constate from 'constate';
import { useAtomValue } from 'jotai';
import { useMemo } from 'react';
import { environmentAtom } from '../config';
import { kravelConfigQuery } from './kravel-config-query';
import { useLoginContext } from './LoginProvider';

const useKravelConfig = () => {
  const environment = useAtomValue(environmentAtom);
  const { user } = useLoginContext();
  const { data, failureReason } = useQuery(kravelConfigQuery(environment, !!user));
  // Uses `failureReason` and not `error`, which stays empty because this query retries forever. After the
  // first failure, the app continues without the flags.
  return useMemo(() => ({ ...data, loaded: !!data, error: failureReason }), [data, failureReason]);
};

/** Loads the feature flags from the school's web-app service. */
export const [KravelConfigProvider, useKravelConfigContext] = constate(useKravelConfig);
