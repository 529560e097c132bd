// Separate from dates.ts, because the first page doesn't need that file's formats and languages.

/** A date from the school's services: year, month (1 to 12), day, hour, minute. */
export type DateArray = readonly number[];
export type MaybeDateArray = DateArray | null | undefined;

/** Returns the date at which the device's clock shows the array's time. */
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
