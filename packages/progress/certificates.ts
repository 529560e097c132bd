import { isValid, parseISO } from 'date-fns';
import type { ProgressSummary } from '@talkvane/services';
import { arrayParseDate } from '@talkvane/utils';

export type CertificateListItem = { levelNum: number; completed: boolean; date?: Date };

/** Reads the date in local time, so that it is the same day in every time zone. */
const readDay = (written: ProgressSummary['levels'][number]['completedDate']) => {
  const day = Array.isArray(written) ? arrayParseDate(written) : parseISO(`${written}`);
  return isValid(day) ? day : undefined;
};

/** Returns one entry per level, earned or not, sorted by level. */
export const prepareCertificatesListData = (progress?: ProgressSummary): CertificateListItem[] =>
  (progress?.levels ?? [])
    .map(({ levelNum, completed, completedDate }) => ({
      levelNum,
      completed,
      date: readDay(completedDate),
    }))
    .sort((a, b) => a.levelNum - b.levelNum);
