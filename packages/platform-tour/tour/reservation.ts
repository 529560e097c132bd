import { FIVE_MINUTES_IN_SECONDS as FIVE_MINUTES_MS } from '@talkvane/shared-types';

/** The longest delay that `setTimeout` supports. */
const MAX_DELAY_MS = 2 ** 31 - 1;

/**
 * The delay until the reservation is refetched: 5 minutes before its start, at the start, and 5 minutes
 * after.
 */
export const delayUntilRefetch = (start: number, now: number) => {
  const distance = start - now;
  if (!(distance >= -FIVE_MINUTES_MS)) return undefined;
  if (distance <= 0) return distance + FIVE_MINUTES_MS;
  const early = distance - FIVE_MINUTES_MS;
  return Math.min(early > 0 ? early : distance, MAX_DELAY_MS);
};

/**
 * Students can't book within five minutes before or after a booked tour. A `distance` of 0 means that no tour
 * is booked.
 */
export const canBook = (distance: number) => distance === 0 || Math.abs(distance) > FIVE_MINUTES_MS;
