import { settings } from '@talkvane/platform';

/** Whether the email address belongs to the school's staff. This only unlocks test tools, no student data. */
export const isStaff = (email?: string, domain = settings.staffEmailDomain) =>
  !!domain && !!email && email.slice(email.indexOf('@') + 1) === domain;

/** Returns the first day of the month in a date from the server, which begins with year and month. */
export const monthOf = (date?: (number | undefined)[]) => {
  const [year, month] = date ?? [];
  return year && month && month >= 1 && month <= 12 ? new Date(year, month - 1) : undefined;
};
