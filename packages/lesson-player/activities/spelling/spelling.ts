const TRIES_BEFORE_HINT = 2;

/** Counts a wrong try, and returns whether the student gets a hint. Each hint restarts the count. */
export const countTry = (tries: number, maxHints?: number | string) => {
  const count = tries + 1;
  const hasHint = count === TRIES_BEFORE_HINT || count === maxHints;
  return { tries: hasHint ? 0 : count, hasHint };
};
