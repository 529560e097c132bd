import constate from 'constate';
import { useMemo, useState } from 'react';
import { ENVIRONMENT, type Environment } from '@talkvane/platform';

/** `changeEnvironment` holds for this part of the screen, until a new `env` comes from above. */
const useEnvironment = ({ env }: { env: Environment }) => {
  const [given, setGiven] = useState(env);
  const [environment, changeEnvironment] = useState<Environment>(env);
  if (given !== env) {
    setGiven(env);
    changeEnvironment(env);
  }
  return useMemo(() => ({ environment, changeEnvironment }), [environment]);
};

/** The environment for everything that asks the school through the packages. */
export const [EnvironmentProvider, useEnvironmentContext] = constate(useEnvironment);
export { ENVIRONMENT };
export type { Environment };
