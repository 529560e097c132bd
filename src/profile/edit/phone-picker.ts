/**
 * Phones' pickers know the history of the student's time zone, their engine reckons old dates with today's: a
 * midnight of 1990 in Turkey lies on another day for each. In Greenwich both mean the same.
 */
export const PICKER_ZONE = 'GMT';

export const toPicker = (day: Date) =>
  new Date(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate(), 12));

export const fromPicker = (picked: Date) =>
  new Date(picked.getUTCFullYear(), picked.getUTCMonth(), picked.getUTCDate());
