import { dateArrayToUtc } from './dates';

/**
 * Year, month from 1, day, and optionally the time, as the school's clocks show. Some services count the
 * last part of a second in milliseconds, others in nanoseconds.
 */
export type ServiceDate = readonly number[];

/** The instant that a service means; nothing for what is no date. */
export const convertArrayToDate = (
  parts: ServiceDate | null | undefined,
  timeZone = 'America/New_York',
) => {
  if (!Array.isArray(parts) || parts.length < 3 || parts.length > 7) return undefined;
  if (!parts.every((part) => Number.isFinite(part ?? 0))) return undefined;
  const [, , , , , second = 0, fraction = 0] = parts;
  const milliseconds = fraction < 1000 ? fraction : fraction / 1e6;
  return new Date(dateArrayToUtc(parts, timeZone).getTime() + second * 1000 + milliseconds);
};
