import { FIVE_MINUTES_IN_SECONDS as FIVE_MINUTES_MS } from '@talkvane/shared-types';

/** The longest that timers can wait. */
const LONGEST_MS = 2 ** 31 - 1;

/**
 * How long to wait until a booking has to be looked at again: five minutes before its start, at the
 * start, and five minutes after it.
 */
export const delayUntilNextLook = (start: number, now: number) => {
  const distance = start - now;
  if (!(distance >= -FIVE_MINUTES_MS)) return undefined;
  if (distance <= 0) return distance + FIVE_MINUTES_MS;
  const early = distance - FIVE_MINUTES_MS;
  return Math.min(early > 0 ? early : distance, LONGEST_MS);
};

/** Around a booked tour, the student has better things to do than to book another. */
export const mayBook = (distance: number) => distance === 0 || Math.abs(distance) > FIVE_MINUTES_MS;
