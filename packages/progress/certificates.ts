import { isValid, parseISO } from 'date-fns';
import type { ProgressSummary } from '@talkvane/services';
import { arrayParseDate } from '@talkvane/utils';

export type CertificateListItem = { levelNum: number; completed: boolean; date?: Date };

/** Reads the date in local time, so that it is the same day in every time zone. */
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
