import { Language } from '@talkvane/shared-types';
import { getTranslatedDay, getTranslatedMonth } from '@talkvane/utils';

type CalendarLocale = Record<
  'monthNames' | 'monthNamesShort' | 'dayNames' | 'dayNamesShort',
  string[]
> & { today: string };

const months = Array.from({ length: 12 }, (_, month) => new Date(2022, month, 2));
/** The days of one week, starting on a Sunday. */
const week = Array.from({ length: 7 }, (_, day) => new Date(2022, 0, 2 + day));

const createLocales = (shorten: (dayName: string) => string) =>
  Object.fromEntries(
    Object.values(Language).map((language): [Language, CalendarLocale] => [
      language,
      {
        monthNames: months.map((date) => getTranslatedMonth(date, language)),
        monthNamesShort: months.map((date) => getTranslatedMonth(date, language, true)),
        dayNames: week.map((date) => getTranslatedDay(date, language, 'capitalize', 'eeee')),
        dayNamesShort: week.map((date) =>
          shorten(getTranslatedDay(date, language, 'upper', 'eee')),
        ),
        today: 'Today',
      },
    ]),
  ) as Record<Language, CalendarLocale>;

/** The names of months and days for calendars. The lists of days start on Sunday. */
export const calendarLocales = createLocales((name) => name);

/** Like `calendarLocales`, but with one letter for each day. */
export const calendarLocalesShortWeek = createLocales((name) => name.charAt(0).toLowerCase());
