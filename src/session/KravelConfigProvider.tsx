import constate from 'constate';
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import type { Environment } from '@talkvane/platform';
import { KravelConfigService } from '@talkvane/services';
import { environmentAtom, useConfigContext } from '../config';
import { useFetchPromise } from './useFetchPromise';

const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 60_000;

/** The start waits for this answer; after a while it does without, and the next attempt follows. */
const PATIENCE = 8000;

const getKravelConfig = (environment: Environment) => {
  let timer: ReturnType<typeof setTimeout>;
  const lateness = new Promise<never>((_, refuse) => {
    timer = setTimeout(refuse, PATIENCE, new Error('The switches are late'));
  });
  return Promise.race([KravelConfigService.getKravelConfig(environment), lateness]).finally(() =>
    clearTimeout(timer),
  );
};

const useKravelConfig = () => {
  const environment = useAtomValue(environmentAtom);
  const { config } = useConfigContext();
  const [state, fetchConfig] = useFetchPromise(getKravelConfig);

  useEffect(() => {
    if (!config) return;
    let timer: ReturnType<typeof setTimeout>;
    let stopped = false;
    const attempt = async (pause: number) => {
      const answer = await fetchConfig(environment);
      if (answer || stopped) return;
      timer = setTimeout(() => attempt(Math.min(pause * 2, LONGEST_PAUSE)), pause);
    };
    attempt(FIRST_PAUSE);
    return () => {
      stopped = true;
      clearTimeout(timer);
    };
  }, [environment, config, fetchConfig]);

  // A failure stays known while the next attempt runs: the app goes on without the switches then.
  const [error, setError] = useState(state.error);
  if (!state.loading && state.error !== error) setError(state.error);

  return { ...state.data, loaded: !!state.data && !state.loading, error };
};

/** Loads the feature switches that the school's web-app back end keeps for the app. */
export const [KravelConfigProvider, useKravelConfigContext] = constate(useKravelConfig);
