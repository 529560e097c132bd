const USUAL_TRIES = 2;

/** Counts a wrong try; the one that brings the hint starts the count anew. */
export const countTry = (tries: number, maxHints?: number | string) => {
  const count = tries + 1;
  const hasHint = count === USUAL_TRIES || count === maxHints;
  return { tries: hasHint ? 0 : count, hasHint };
};
