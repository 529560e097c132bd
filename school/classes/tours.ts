import { addDays, formatISO, parseISO } from 'date-fns';
import { fromZonedTime } from 'date-fns-tz';
import { dayAt, TIME_ZONE } from './wall-time';

/**
 * The daily start times of platform tours (video meetings that introduce the app), in the school's time zone.
 */
const STARTS = [9, 12, 15, 18, 21].flatMap((hour) => [0, 20, 40].map((minute) => [hour, minute]));
const SET_UP_SECONDS = 10 * 60;
const MAX_RANGE_DAYS = 31;

const startOf = (day: string, time: number[]) =>
  fromZonedTime(`${day}T${time.map((part) => `${part}`.padStart(2, '0')).join(':')}:00`, TIME_ZONE);

const daysFrom = (first: string, count: number) =>
  Array.from({ length: count }, (_, index) =>
    formatISO(addDays(parseISO(first), index), { representation: 'date' }),
  );

/** Upcoming tours between two days, each as `[year, month, day, hour, minute]` in the school's time zone. */
export const toursBetween = (first: string, last: string, now: number) =>
  daysFrom(first, MAX_RANGE_DAYS)
    .filter((day) => day <= last)
    .flatMap((day) =>
      STARTS.filter((time) => startOf(day, time).getTime() > now).map((time) => [
        ...day.split('-').map(Number),
        ...time,
      ]),
    );

/** The countdown to the next tour, which is 0 while a tour can be joined. */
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
