const NEXT_ATTEMPT_MS = 5000;

type Query = { state: { status: string; data?: unknown[] } };

/**
 * For lists without which a form can't be filled in: they are asked for until there is one. They hardly
 * ever change, so no return to the app asks again.
 */
export const untilItComes = {
  refetchInterval: ({ state: { status, data } }: Query) =>
    (status === 'error' || data?.length === 0) && NEXT_ATTEMPT_MS,
  refetchOnWindowFocus: false,
};
