import { formatInTimeZone } from 'date-fns-tz';

/** The clocks that the school goes by. */
export const ZONE = 'America/New_York';

/** As the services write a moment: year, month from 1, day, hour, minute. */
export const wallTime = (time: number | Date) =>
  formatInTimeZone(time, ZONE, 'yyyy,M,d,H,m').split(',').map(Number);

/** The school's date at a moment, as yyyy-MM-dd. */
export const dayAt = (time: number | Date) => formatInTimeZone(time, ZONE, 'yyyy-MM-dd');
