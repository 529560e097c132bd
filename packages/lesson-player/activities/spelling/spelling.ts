const USUAL_TRIES = 2;

/** Counts a wrong try. The try that triggers the hint resets the count. */
export const countTry = (tries: number, maxHints?: number | string) => {
  const count = tries + 1;
  const hasHint = count === USUAL_TRIES || count === maxHints;
  return { tries: hasHint ? 0 : count, hasHint };
};
