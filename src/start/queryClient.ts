import { onlineManager, QueryClient } from '@tanstack/react-query';
import { watchConnection } from '@talkvane/platform';

if (watchConnection) onlineManager.setEventListener(watchConnection);

/** The one query cache of the app; the packages get it too. */
export const queryClient = new QueryClient({
  defaultOptions: {
    // Without a connection students are told so, not kept waiting for one.
    queries: { retry: 1, networkMode: 'always', refetchOnReconnect: true },
    mutations: { networkMode: 'always' },
  },
});
