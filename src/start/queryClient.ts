import { createMutationCache } from '@talkvane/components';
import { focusManager, onlineManager, QueryClient } from '@tanstack/react-query';
import { refetchWhileFailing, watchConnection } from '@talkvane/platform';
import { AppState } from 'react-native';
import { createQueryCache } from './createQueryCache';

if (watchConnection) onlineManager.setEventListener(watchConnection);

// Refetches when the student returns, because they may have continued on another device. iOS system dialogs
// only make the app `inactive`, which doesn't count as leaving.
focusManager.setEventListener((setFocused) => {
  const handleAppState = (state?: string | null) => setFocused(state !== 'background');
  handleAppState(AppState.currentState);
  const subscription = AppState.addEventListener('change', handleAppState);
  return () => subscription.remove();
});

/** The app's only query client. The packages use it too. */
export const queryClient = new QueryClient({
  queryCache: createQueryCache(),
  mutationCache: createMutationCache(),
  defaultOptions: {
    queries: {
      retry: 1,
      // Offline requests fail at once, so that students see an error and don't wait for a connection.
      networkMode: 'always',
      refetchOnReconnect: true,
      // Refetches failed queries automatically, because many parts of the home hide their errors and would
      // stay missing.
      refetchInterval: refetchWhileFailing,
    },
    mutations: { networkMode: 'always' },
  },
});
