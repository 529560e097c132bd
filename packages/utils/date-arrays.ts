// These stand apart from dates.ts, whose formats and languages the first page can do without.

/** Year, month from 1 to 12, day, hour, minute, as the school's services write a date. */
export type DateArray = readonly number[];
export type MaybeDateArray = DateArray | null | undefined;

/** The device's clock shows the array's time at this date. */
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
