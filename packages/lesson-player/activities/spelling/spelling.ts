const TRIES_BEFORE_HINT = 2;

/** Counts a wrong try. When the hint appears, the count restarts. */
export const countTry = (tries: number, maxHints?: number | string) => {
  const count = tries + 1;
  const hasHint = count === TRIES_BEFORE_HINT || count === maxHints;
  return { tries: hasHint ? 0 : count, hasHint };
};
