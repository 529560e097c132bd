import { formatInTimeZone } from 'date-fns-tz';

/** The school's time zone. */
export const TIME_ZONE = 'America/New_York';

/** A time in the services' format: `[year, month, day, hour, minute]`, with months from 1. */
export const wallTime = (time: number | Date) =>
  formatInTimeZone(time, TIME_ZONE, 'yyyy,M,d,H,m').split(',').map(Number);

/** The date in the school's time zone, as yyyy-MM-dd. */
export const dayAt = (time: number | Date) => formatInTimeZone(time, TIME_ZONE, 'yyyy-MM-dd');
