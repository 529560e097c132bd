import { useQuery } from '@tanstack/react-query';
import constate from 'constate';
import { useAtomValue } from 'jotai';
import { useMemo } from 'react';
import { environmentAtom } from '../config';
import { useLoginContext } from './LoginProvider';
import { switchesQuery } from './switches';

const useKravelConfig = () => {
  const environment = useAtomValue(environmentAtom);
  const { user } = useLoginContext();
  const { data, failureReason } = useQuery(switchesQuery(environment, !!user));
  // A failure stays known while the next attempt runs: the app goes on without the switches then.
  return useMemo(() => ({ ...data, loaded: !!data, error: failureReason }), [data, failureReason]);
};

/** Loads the feature switches that the school's web-app back end keeps for the app. */
export const [KravelConfigProvider, useKravelConfigContext] = constate(useKravelConfig);
