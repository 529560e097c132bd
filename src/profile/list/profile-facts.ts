import { settings } from '@talkvane/platform';

/** Whether the email address belongs to the school's staff. This only unlocks test tools, no student data. */
export const isStaff = (email?: string, domain = settings.staffEmailDomain) =>
  !!domain && !!email && email.slice(email.indexOf('@') + 1) === domain;

/**
 * Converts a date from the server, an array that begins with year and month, to the first day of that month.
 */
export const monthOf = (date?: (number | undefined)[]) => {
  const [year, month] = date ?? [];
  return year && month && month >= 1 && month <= 12 ? new Date(year, month - 1) : undefined;
};
