import { formatInTimeZone } from 'date-fns-tz';

/** As the services write a moment: year, month from 1, day, hour, minute of New York's clocks. */
export const wallTime = (time: number | Date) =>
  formatInTimeZone(time, 'America/New_York', 'yyyy,M,d,H,m').split(',').map(Number);
