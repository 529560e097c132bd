import { addDays, format, sub, subDays } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { es } from 'date-fns/locale/es';
import { pt } from 'date-fns/locale/pt';
import { tr } from 'date-fns/locale/tr';
import { vi } from 'date-fns/locale/vi';
import { formatInTimeZone, format as formatWithZone, getTimezoneOffset, toDate } from 'date-fns-tz';
import { Language } from '@talkvane/shared-types';
import { arrayParseDate, type MaybeDateArray } from './date-arrays';
import { capitalizeFirstLetter, toLowerCase, toUpperCase } from './strings';

export {
  add,
  addMonths,
  differenceInDays,
  endOfMonth,
  endOfWeek,
  startOfMonth,
  startOfWeek,
  sub,
} from 'date-fns';

/**
 * Formats a date's UTC time as "2024-03-05T14:30:00". The device's time zone would change some times, because
 * its clocks skip an hour when daylight saving time begins.
 */
const wallTime = (date: Date) => date.toISOString().slice(0, 19);

/**
 * Returns a time zone's offset at an instant. The zone's name isn't passed to `getTimezoneOffset`, because
 * the result would then depend on the device's time zone.
 */
const offsetAt = (instant: Date, timeZone: string) =>
  getTimezoneOffset(formatInTimeZone(instant, timeZone, 'xxx'));

export const dateArrayToString = (array: MaybeDateArray, pattern: string) => {
  const date = arrayParseDate(array);
  return pattern && date ? format(date, pattern) : '';
};

export const dateToReservationString = (date: Date | null | undefined, timeZone?: string) => {
  if (!date) return '';
  if (!timeZone) return format(date, "yyyy-MM-dd'T'HH:mm:ss");
  return wallTime(new Date(date.getTime() + offsetAt(date, timeZone)));
};

export const dateArrayToReservationString = (array: MaybeDateArray) => {
  if (!array?.length) return '';
  const [year, month, day, hour = 0, minute = 0] = array;
  return wallTime(new Date(Date.UTC(year, month - 1, day, hour, minute)));
};

/**
 * Converts a local time in the time zone to UTC. If clocks there show this time twice, the first time counts.
 */
export const dateArrayToUtc = (array: MaybeDateArray, timeZone: string) => {
  const localTime = new Date(`${dateArrayToReservationString(array)}Z`);
  if (Number.isNaN(localTime.getTime())) return localTime;
  const offsetBefore = offsetAt(subDays(localTime, 1), timeZone);
  const instant = new Date(localTime.getTime() - offsetBefore);
  const offset = offsetAt(instant, timeZone);
  if (offset === offsetBefore) return instant;
  const later = new Date(localTime.getTime() - offset);
  // If clocks skip the given time, the time after the change counts: 02:30 becomes 03:30.
  return offsetAt(later, timeZone) === offset ? later : instant;
};

/**
 * A date whose methods for local time return UTC values. Formatters call these methods, and would otherwise
 * convert the time to the device's time zone.
 */
class WallClock extends Date {
  getFullYear = this.getUTCFullYear;
  getMonth = this.getUTCMonth;
  getDate = this.getUTCDate;
  getDay = this.getUTCDay;
  getHours = this.getUTCHours;
  getMinutes = this.getUTCMinutes;
  getSeconds = this.getUTCSeconds;
  getMilliseconds = this.getUTCMilliseconds;
  setFullYear = this.setUTCFullYear;
  setMonth = this.setUTCMonth;
  setDate = this.setUTCDate;
  setHours = this.setUTCHours;
  getTimezoneOffset = () => 0;
}

export const formatTz = (
  date: Date | number | string,
  pattern: string,
  options?: Parameters<typeof formatWithZone>[2],
) => {
  if (!options?.timeZone) return formatWithZone(date, pattern, options);
  const instant = toDate(date, options);
  const clock = new WallClock(instant.getTime() + offsetAt(instant, options.timeZone));
  return formatWithZone(clock, pattern, { ...options, originalDate: instant });
};

const locales: Partial<Record<string, typeof enUS>> = {
  [Language.ES]: es,
  [Language.PT]: pt,
  [Language.TR]: tr,
  [Language.VI]: vi,
};

export const formatLocale = (date: Date, pattern: string, language?: string) =>
  format(date, pattern, { locale: locales[language ?? ''] ?? enUS });

export const getFullTranslatedDate = (date: Date, language?: string) =>
  formatLocale(date, 'MMM dd yyyy', language);

export const getFullTranslatedDateWithWeekday = (array: MaybeDateArray, language?: string) => {
  const date = arrayParseDate(array);
  return date ? formatLocale(date, 'EEEE, MMMM dd, yyyy', language) : '';
};

export const getTimeFromDate = (array: MaybeDateArray, pattern = 'hh:mm a') =>
  dateArrayToString(array, pattern);

const letterCases = {
  lower: toLowerCase,
  upper: toUpperCase,
  capitalize: (text: string) => text,
};

/** Returns the weekday, by default with the day of the month: "tuesday 5th", in Turkish "5 salı". */
export const getTranslatedDay = (
  date: Date,
  language?: string,
  letterCase: keyof typeof letterCases = 'lower',
  pattern = language === Language.TR ? 'd eeee' : 'eeee do',
) => {
  const writtenLanguage = language && locales[language] ? language : Language.EN;
  const day = formatLocale(date, pattern, language).replace(/º$/, '');
  return letterCases[letterCase]?.(capitalizeFirstLetter(day, writtenLanguage), writtenLanguage);
};

export const getTranslatedMonth = (date: Date, language?: string, short?: boolean) =>
  formatLocale(date, short ? 'MMM' : 'MMMM', language);

export const addOneDay = (date: Date) => addDays(date, 1);

export const addOneDayToToday = () => addOneDay(new Date());

export const getLastActivityDate = (days: number) =>
  format(sub(new Date(), { days }), 'dd/MM/yyyy');

export const getExpirationDate = (array: MaybeDateArray) => {
  const date = arrayParseDate(array);
  if (!date) return {};
  return {
    date: format(date, 'dd/MM/yyyy'),
    isExpired: date.getTime() < new Date().setUTCHours(0, 0, 0, 0),
  };
};

export const standardStringToDate = (text: string) => {
  const [year, month, day] = text.split('-').map(Number);
  return new Date(year, month - 1, day);
};

export const dateToStandardString = (date: Date) => format(date, 'yyyy-MM-dd');

/** Formats a duration as "01:02:05". Only the last two digits of the hours are shown. */
export const secondsToTimeString = (seconds: number) => {
  const whole = Math.ceil(seconds);
  return [whole / 3600, (whole % 3600) / 60, whole % 60]
    .map((part) => `0${Math.floor(part)}`.slice(-2))
    .join(':');
};
