const RETRY_INTERVAL_MS = 5000;

type Query = { state: { status: string; data?: unknown[] } };

/**
 * Query options for the choices that a form offers, such as countries. If there are no choices yet, they are
 * refetched until they have loaded. Loaded choices hardly ever change, so a return to the app doesn't refetch
 * them.
 */
export const refetchUntilLoaded = {
  refetchInterval: ({ state: { status, data } }: Query) =>
    (status === 'error' || data?.length === 0) && RETRY_INTERVAL_MS,
  refetchOnWindowFocus: false,
};
