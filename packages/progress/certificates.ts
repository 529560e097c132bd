import { isValid, parseISO } from 'date-fns';
import type { ProgressSummary } from '@talkvane/services';
import { arrayParseDate } from '@talkvane/utils';

export type CertificateListItem = { levelNum: number; completed: boolean; date?: Date };

/** A day without a time is that day everywhere. */
const readDay = (written: ProgressSummary['levels'][number]['completedDate']) => {
  const day = Array.isArray(written) ? arrayParseDate(written) : parseISO(`${written}`);
  return isValid(day) ? day : undefined;
};

/** One certificate a level, earned or not, from the first level on. */
export const prepareCertificatesListData = (progress?: ProgressSummary): CertificateListItem[] =>
  (progress?.levels ?? [])
    .map(({ levelNum, completed, completedDate }) => ({
      levelNum,
      completed,
      date: readDay(completedDate),
    }))
    .sort((a, b) => a.levelNum - b.levelNum);
