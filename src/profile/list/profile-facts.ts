import { settings } from '@talkvane/platform';

/** Whether the address belongs to the school's own people. It opens tools, and no student's data. */
export const isStaff = (email?: string, domain = settings.staffEmailDomain) =>
  !!domain && !!email && email.slice(email.indexOf('@') + 1) === domain;

/** The first day of the month that a service's date names. */
export const monthOf = (date?: (number | undefined)[]) => {
  const [year, month] = date ?? [];
  return year && month && month >= 1 && month <= 12 ? new Date(year, month - 1) : undefined;
};
