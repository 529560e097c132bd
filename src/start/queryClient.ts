import { QueryClient } from '@tanstack/react-query';

/** The one query cache of the app; the packages get it too. */
export const queryClient = new QueryClient({ defaultOptions: { queries: { retry: 1 } } });
