import type { Environment } from '@talkvane/platform';
import { createContext, useContext, useMemo, useState, type PropsWithChildren } from 'react';

type EnvironmentContext = {
  environment: Environment;
  /** Holds until the provider is given another environment. */
  changeEnvironment: (environment: Environment) => void;
};

const Context = createContext<EnvironmentContext | undefined>(undefined);

/** Which of the school's environments everything below works against. */
export const EnvironmentProvider = ({ env, children }: PropsWithChildren<{ env: Environment }>) => {
  const [held, setHeld] = useState({ env, environment: env });
  // Followed while drawing, so that nothing below runs once more in the old environment.
  if (held.env !== env) setHeld({ env, environment: env });
  const { environment } = held;
  const value = useMemo(
    () => ({
      environment,
      changeEnvironment: (next: Environment) => setHeld((now) => ({ ...now, environment: next })),
    }),
    [environment],
  );
  return <Context.Provider value={value}>{children}</Context.Provider>;
};

export const useEnvironmentContext = () => {
  const value = useContext(Context);
  if (!value) throw new Error('useEnvironmentContext needs an EnvironmentProvider above it');
  return value;
};
