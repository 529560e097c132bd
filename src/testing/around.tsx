import { createMutationCache } from '@talkvane/components';
import { untilItAnswers } from '@talkvane/platform';
import { QueryClient } from '@tanstack/react-query';
import { createStore } from 'jotai';
import type { ReactNode } from 'react';
import { AppProviders } from '../navigation/app/AppProviders';
import { AppFrame } from '../start/AppFrame';
import { createQueryCache } from '../start/createQueryCache';

/** A fresh state for one test. Whatever fails does so at once, and no timer outlives the test. */
export const createState = () => ({
  cells: createStore(),
  queries: new QueryClient({
    queryCache: createQueryCache(),
    mutationCache: createMutationCache(),
    defaultOptions: {
      queries: { retry: false, gcTime: Infinity, refetchInterval: untilItAnswers },
      mutations: { gcTime: 0 },
    },
  }),
});

/** For tests of a single hook: all that the app's screens can read, without a screen. */
export const createAppAround = () => {
  const { cells, queries } = createState();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AppFrame queries={queries} cells={cells}>
      <AppProviders>{children}</AppProviders>
    </AppFrame>
  );
  return { cells, wrapper };
};
