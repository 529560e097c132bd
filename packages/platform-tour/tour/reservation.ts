import { FIVE_MINUTES_IN_SECONDS as FIVE_MINUTES_MS } from '@talkvane/shared-types';

/** The longest delay that `setTimeout` supports. */
const MAX_DELAY_MS = 2 ** 31 - 1;

/**
 * Returns the delay until the next refetch of the reservation. Refetches happen 5 minutes before the tour
 * starts, at its start, and 5 minutes later.
 */
export const delayUntilRefetch = (start: number, now: number) => {
  const distance = start - now;
  if (!(distance >= -FIVE_MINUTES_MS)) return undefined;
  if (distance <= 0) return distance + FIVE_MINUTES_MS;
  const early = distance - FIVE_MINUTES_MS;
  return Math.min(early > 0 ? early : distance, MAX_DELAY_MS);
};

/**
 * Whether the student can book a tour. Booking is closed from five minutes before to five minutes after the
 * start of a booked tour. `distance` is the time until that start, or 0 without a booking.
 */
export const canBook = (distance: number) => distance === 0 || Math.abs(distance) > FIVE_MINUTES_MS;
