const FIRST_MS = 15_000;
const LONGEST_MS = 4 * 60_000;

/** How long to wait after so many failures: a service in trouble must not be pressed. */
export const pauseAfter = (failures: number, firstMs = FIRST_MS, longestMs = LONGEST_MS) =>
  Math.min(firstMs * 2 ** (failures - 1), longestMs);

/** When a query asks again by itself: while it has failed, in ever longer pauses. */
export const untilItAnswers = ({
  state,
}: {
  state: { status: string; errorUpdateCount: number };
}) => state.status === 'error' && pauseAfter(state.errorUpdateCount);
