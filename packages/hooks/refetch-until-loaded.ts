const RETRY_INTERVAL_MS = 5000;

type Query = { state: { status: string; data?: unknown[] } };

/**
 * Options for lists that a form can't do without. They are refetched until they have loaded, but not when the
 * student returns to the app, because they hardly ever change.
 */
export const refetchUntilLoaded = {
  refetchInterval: ({ state: { status, data } }: Query) =>
    (status === 'error' || data?.length === 0) && RETRY_INTERVAL_MS,
  refetchOnWindowFocus: false,
};
