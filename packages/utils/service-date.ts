import { dateArrayToUtc } from './dates';

/**
 * A date in the school's time zone: year, month (1 to 12), day and, optionally, the time. The time can end
 * with a fraction of a second, in milliseconds or nanoseconds, depending on the service.
 */
export type ServiceDate = readonly number[];

/** Returns the instant of a service's date, or `undefined` if it is invalid. */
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
