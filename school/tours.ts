import { addDays, formatISO, parseISO } from 'date-fns';
import { formatInTimeZone, fromZonedTime } from 'date-fns-tz';

/** Platform tours are held every day at these hours of the school's time. */
const HOURS = [9, 12, 15, 18, 21];
const ZONE = 'America/New_York';
const SET_UP_SECONDS = 10 * 60;
const LONGEST_RANGE_DAYS = 31;

const startOf = (day: string, hour: number) =>
  fromZonedTime(`${day}T${`${hour}`.padStart(2, '0')}:00:00`, ZONE);

const daysFrom = (first: string, count: number) =>
  Array.from({ length: count }, (_, index) =>
    formatISO(addDays(parseISO(first), index), { representation: 'date' }),
  );

/** The starts from one day to another that are still to come, as arrays of the school's time. */
export const toursBetween = (first: string, last: string, now: number) =>
  daysFrom(first, LONGEST_RANGE_DAYS)
    .filter((day) => day <= last)
    .flatMap((day) =>
      HOURS.filter((hour) => startOf(day, hour).getTime() > now).map((hour) => [
        ...day.split('-').map(Number),
        hour,
        0,
      ]),
    );

/** The tour that can be joined now, or the next one to wait for. */
export const nextTour = (now: number) => {
  const today = formatInTimeZone(now, ZONE, 'yyyy-MM-dd');
  const untilStart = daysFrom(today, 2)
    .flatMap((day) => HOURS.map((hour) => startOf(day, hour).getTime() - now))
    .map((ms) => Math.ceil(ms / 1000))
    .find((seconds) => seconds > -SET_UP_SECONDS)!;
  return {
    countDownTimeInSeconds: Math.max(0, untilStart),
    setUpTimeInSeconds: SET_UP_SECONDS + Math.min(0, untilStart),
  };
};
