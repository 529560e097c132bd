// Separate from dates.ts, so that the first page doesn't have to load the formats and languages in that file.

/** A date from the school's services: year, month (1 to 12), day, hour, minute. */
export type DateArray = readonly number[];
export type MaybeDateArray = DateArray | null | undefined;

/** Converts an array with a local time to a date, in the device's time zone. */
export const arrayParseDate = (array: MaybeDateArray) => {
  if (!array?.length) return undefined;
  const [year, month, day, hour = 0, minute = 0] = array;
  return new Date(year, month - 1, day, hour, minute);
};

export const dateArrayToDate = (array: MaybeDateArray) => arrayParseDate(array) ?? null;

export const dateToLocalDateArray = (date: Date) => [
  date.getFullYear(),
  date.getMonth() + 1,
  date.getDate(),
];

export const dateToDateArray = (date: Date) => [
  ...dateToLocalDateArray(date),
  date.getHours(),
  date.getMinutes(),
];
