import { addDays, formatISO, parseISO } from 'date-fns';
import { fromZonedTime } from 'date-fns-tz';
import { dayAt, ZONE } from './wall-time';

/** Platform tours are held every day at these times of the school: three in each of some hours. */
const STARTS = [9, 12, 15, 18, 21].flatMap((hour) => [0, 20, 40].map((minute) => [hour, minute]));
const SET_UP_SECONDS = 10 * 60;
const LONGEST_RANGE_DAYS = 31;

const startOf = (day: string, time: number[]) =>
  fromZonedTime(`${day}T${time.map((part) => `${part}`.padStart(2, '0')).join(':')}:00`, ZONE);

const daysFrom = (first: string, count: number) =>
  Array.from({ length: count }, (_, index) =>
    formatISO(addDays(parseISO(first), index), { representation: 'date' }),
  );

/** The starts from one day to another that are still to come, as arrays of the school's time. */
export const toursBetween = (first: string, last: string, now: number) =>
  daysFrom(first, LONGEST_RANGE_DAYS)
    .filter((day) => day <= last)
    .flatMap((day) =>
      STARTS.filter((time) => startOf(day, time).getTime() > now).map((time) => [
        ...day.split('-').map(Number),
        ...time,
      ]),
    );

/** The tour that can be joined now, or the next one to wait for. */
export const nextTour = (now: number) => {
  const untilStart = daysFrom(dayAt(now), 2)
    .flatMap((day) => STARTS.map((time) => startOf(day, time).getTime() - now))
    .map((ms) => Math.ceil(ms / 1000))
    .find((seconds) => seconds > -SET_UP_SECONDS)!;
  return {
    countDownTimeInSeconds: Math.max(0, untilStart),
    setUpTimeInSeconds: SET_UP_SECONDS + Math.min(0, untilStart),
  };
};
