import constate from 'constate';
import { useMemo, useState } from 'react';
import { ENVIRONMENT, type Environment } from '@talkvane/platform';

/** `changeEnvironment` applies to the components below this provider, until the `env` prop changes. */
const useEnvironment = ({ env }: { env: Environment }) => {
  const [previousEnv, setPreviousEnv] = useState(env);
  const [environment, changeEnvironment] = useState<Environment>(env);
  if (previousEnv !== env) {
    setPreviousEnv(env);
    changeEnvironment(env);
  }
  return useMemo(() => ({ environment, changeEnvironment }), [environment]);
};

/** The environment for all requests that the packages send to the school. */
export const [EnvironmentProvider, useEnvironmentContext] = constate(useEnvironment);
export { ENVIRONMENT };
export type { Environment };
