import { endLeftOverPushes } from '@talkvane/platform';
import { useQuery } from '@tanstack/react-query';

/** Whoever has signed out gets no more pushes here: where that couldn't be done, it is tried until it can. */
export const useEndOfPushes = (isSignedOut: boolean) =>
  useQuery({
    queryKey: ['end-of-pushes'],
    queryFn: async () => {
      await endLeftOverPushes();
      return true;
    },
    enabled: isSignedOut,
    staleTime: Infinity,
    notifyOnChangeProps: [],
  });
