import { finishPushUnregistration } from '@talkvane/platform';
import { useQuery } from '@tanstack/react-query';

/**
 * Retries a failed unregistration until it succeeds, so that a signed-out student gets no more push
 * notifications.
 */
export const useFinishPushUnregistration = (isSignedOut: boolean) =>
  useQuery({
    queryKey: ['end-of-pushes'],
    queryFn: async () => {
      await finishPushUnregistration();
      return true;
    },
    enabled: isSignedOut,
    staleTime: Infinity,
    notifyOnChangeProps: [],
  });
