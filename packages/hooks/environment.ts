import constate from 'constate';
import { useMemo, useState } from 'react';
import { ENVIRONMENT, type Environment } from '@talkvane/platform';

/** `changeEnvironment` overrides the `env` prop until the prop changes. */
const useEnvironment = ({ env }: { env: Environment }) => {
  const [previousEnv, setPreviousEnv] = useState(env);
  const [environment, changeEnvironment] = useState<Environment>(env);
  if (previousEnv !== env) {
    setPreviousEnv(env);
    changeEnvironment(env);
  }
  return useMemo(() => ({ environment, changeEnvironment }), [environment]);
};

/** Selects the production or the staging servers for all requests that the packages send. */
export const [EnvironmentProvider, useEnvironmentContext] = constate(useEnvironment);
export { ENVIRONMENT };
export type { Environment };
