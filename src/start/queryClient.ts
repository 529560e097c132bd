import { QueryClient } from '@tanstack/react-query';

/** The one query cache of the app; the packages get it too. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { retry: 1 },
    // Without a connection students are told so, not kept waiting for one.
    mutations: { networkMode: 'always' },
  },
});
