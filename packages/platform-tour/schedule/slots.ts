import type { UpcomingPlatformTour } from '@talkvane/services';
import {
  dateArrayToReservationString,
  dateArrayToUtc,
  dateToReservationString,
  formatLocale,
  getTranslatedDay,
} from '@talkvane/utils';

export const ONE_HOUR_IN_MILLISECONDS = 3_600_000;

/** One tour that can be booked. */
export type PTUpcomingScheduleSlot = {
  /** The start in the school's time zone. */
  serverStartTime: string;
  /** The date in the student's time zone (yyyyMMdd). Late in the evening, the school's date may differ. */
  date: string;
  startTime: Date;
};

/**
 * The start of a tour in two time zones. `reservationDate` is in the school's, and `userEmailDate` in the
 * student's.
 */
export type PTScheduleSlotValue = { reservationDate: string; userEmailDate: string };

export type PTTimePage = {
  /** The hour that this page covers, as Markdown. For example "**10:00** to **11:00**". */
  label: string;
  index: string;
  items: { label: string; value: PTScheduleSlotValue }[];
};

/** The date in the student's time zone, as a key for the day. */
export const dayOf = (start: Date) => formatLocale(start, 'yyyyMMdd');

export const mapUpcomingPlatformToursIntoScheduleSlots = (
  timeZone: string,
  tours?: UpcomingPlatformTour[],
): PTUpcomingScheduleSlot[] =>
  (tours ?? [])
    .filter(({ startTime }) => startTime?.length)
    .map(({ startTime: dateArray }) => {
      const startTime = dateArrayToUtc(dateArray, timeZone);
      const serverStartTime = dateArrayToReservationString(dateArray);
      return { serverStartTime, date: dayOf(startTime), startTime };
    });

export const mapScheduleSlotsIntoDays = (
  slots: PTUpcomingScheduleSlot[] | undefined,
  language: string | null | undefined,
) => {
  if (!language) return [];
  return slots
    ?.filter(({ date }, index) => slots.findIndex((slot) => slot.date === date) === index)
    .map(({ date, startTime }) => ({
      label: getTranslatedDay(startTime, language, 'capitalize'),
      value: date,
    }));
};

const hourOf = (date: Date) => formatLocale(date, 'HH:00');

/** Groups consecutive tours into pages, one for each hour in the student's time zone. */
export const paginateTimes = (slots: PTUpcomingScheduleSlot[], upTo: string) => {
  const pages: PTTimePage[] = [];
  for (const { startTime, serverStartTime } of slots) {
    const hour = hourOf(startTime);
    if (pages.at(-1)?.index !== hour) {
      const next = hourOf(new Date(startTime.getTime() + ONE_HOUR_IN_MILLISECONDS));
      pages.push({ label: `**${hour}** ${upTo} **${next}**`, index: hour, items: [] });
    }
    pages.at(-1)!.items.push({
      label: formatLocale(startTime, 'HH:mm'),
      value: {
        reservationDate: serverStartTime,
        userEmailDate: dateToReservationString(startTime),
      },
    });
  }
  return pages;
};

export const serverDateToPTUpcomingScheduleSlot = (
  date: Date,
  timeZone: string,
): PTScheduleSlotValue => ({
  reservationDate: dateToReservationString(date, timeZone),
  userEmailDate: dateToReservationString(date),
});
