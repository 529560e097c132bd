/**
 * The time zone of the date pickers on phones. These pickers know past changes of time zones, but the
 * JavaScript engine applies today's offset to old dates. So midnight in Turkey in 1990 is on a different day
 * for each. In GMT they agree.
 */
export const PICKER_ZONE = 'GMT';

export const toPicker = (day: Date) =>
  new Date(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate(), 12));

export const fromPicker = (picked: Date) =>
  new Date(picked.getUTCFullYear(), picked.getUTCMonth(), picked.getUTCDate());
