import { createMutationCache } from '@talkvane/components';
import { refetchWhileFailing } from '@talkvane/platform';
import { QueryClient } from '@tanstack/react-query';
import { createStore } from 'jotai';
import type { ReactNode } from 'react';
import { AppProviders } from '../navigation/app/AppProviders';
import { AppFrame } from '../start/AppFrame';
import { createQueryCache } from '../start/createQueryCache';

/**
 * Creates a store and a query client for one test. A failed query shows its error at once, because the client
 * doesn't retry first. No cache timer outlives the test.
 */
export const createState = () => ({
  store: createStore(),
  queryClient: new QueryClient({
    queryCache: createQueryCache(),
    mutationCache: createMutationCache(),
    defaultOptions: {
      queries: { retry: false, gcTime: Infinity, refetchInterval: refetchWhileFailing },
      mutations: { gcTime: 0 },
    },
  }),
});

/** Creates a `wrapper` with all contexts of the app, for tests of a single hook. */
export const createAppWrapper = () => {
  const { store, queryClient } = createState();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AppFrame queryClient={queryClient} store={store}>
      <AppProviders>{children}</AppProviders>
    </AppFrame>
  );
  return { store, wrapper };
};
