import { parseISO } from 'date-fns';
import type { ProgressSummary } from '@talkvane/services';

export type CertificateListItem = { levelNum: number; completed: boolean; date?: Date };

/** One certificate a level, earned or not, from the first level on. */
export const prepareCertificatesListData = (progress?: ProgressSummary): CertificateListItem[] =>
  (progress?.levels ?? [])
    .map(({ levelNum, completed, completedDate }) => ({
      levelNum,
      completed,
      // A day without a time is that day everywhere.
      date: completedDate ? parseISO(completedDate) : undefined,
    }))
    .sort((a, b) => a.levelNum - b.levelNum);
