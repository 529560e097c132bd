/**
 * The time zone of the date pickers on phones. In the student's own time zone, old dates could shift by a
 * day: the pickers know past changes of the zone, but the JavaScript engine doesn't.
 */
export const PICKER_ZONE = 'GMT';

export const toPicker = (day: Date) =>
  new Date(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate(), 12));

export const fromPicker = (picked: Date) =>
  new Date(picked.getUTCFullYear(), picked.getUTCMonth(), picked.getUTCDate());
