import { QueryClientProvider, type QueryClient } from '@tanstack/react-query';
import constate from 'constate';
import { useMemo, type PropsWithChildren } from 'react';

export { LOGIN_MESSAGES } from './login-state';
export { LoginProvider, useLoginContext } from './LoginProvider';
export { useAuthentication } from './useAuthentication';

/** Lets the packages navigate between a portal's pages without knowing its router. */
export const [PortalNavigationProvider, usePortalNavigationContext] = constate(
  ({ navigate }: { navigate: (page: string) => void }) => useMemo(() => ({ navigate }), [navigate]),
);

export const ReactQueryInitProvider = ({
  queryClient,
  children,
}: PropsWithChildren<{ queryClient: QueryClient }>) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
