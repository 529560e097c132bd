import { isValid, parseISO } from 'date-fns';
import type { ProgressSummary } from '@talkvane/services';
import { arrayParseDate } from '@talkvane/utils';

export type CertificateListItem = { levelNum: number; completed: boolean; date?: Date };

/** Reads the date as local time. Read as UTC, it would be the previous day in American time zones. */
const parseDay = (date: ProgressSummary['levels'][number]['completedDate']) => {
  const day = Array.isArray(date) ? arrayParseDate(date) : parseISO(`${date}`);
  return isValid(day) ? day : undefined;
};

/** Returns one entry per level, earned or not, sorted by level. */
export const prepareCertificatesListData = (progress?: ProgressSummary): CertificateListItem[] =>
  (progress?.levels ?? [])
    .map(({ levelNum, completed, completedDate }) => ({
      levelNum,
      completed,
      date: parseDay(completedDate),
    }))
    .sort((a, b) => a.levelNum - b.levelNum);
