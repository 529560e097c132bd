const NEXT_ATTEMPT_MS = 5000;

type Query = { state: { status: string } };

/** For lists without which a form can't be filled in: they are asked for until they come. */
export const untilItComes = {
  refetchInterval: ({ state }: Query) => state.status === 'error' && NEXT_ATTEMPT_MS,
};
