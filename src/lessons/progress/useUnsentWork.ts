import { useToastMessage } from '@talkvane/components';
import { useOnAppResume, useUnsaved } from '@talkvane/platform';
import { useQuery } from '@tanstack/react-query';
import { useSetAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useToast } from '../../gamification';
import { useReportUserActivityProgressApi } from '../../practice/carousel/useReportUserActivityProgressApi';
import { useLoginContext } from '../../session';
import { finishedWork, lateReportAtom, unsentWorkKey, type FinishedWork } from './finished-work';
import { useFinishedWork } from './useFinishedWork';
import { useLessonProgress } from './useLessonProgress';

const NEXT_ATTEMPT_MS = 60_000;

/**
 * Reports lessons and practice whose end the school hasn't heard of: at the start, when the student
 * returns or is online again, and every minute while some are left.
 */
export const useUnsentWork = () => {
  const { t } = useTranslation();
  const { showToast } = useToastMessage();
  const personId = useLoginContext().user?.id;
  const reportLessonProgress = useLessonProgress();
  const { reportUserActivityProgress } = useReportUserActivityProgressApi();
  const { deliver } = useFinishedWork();
  const { showCompletionToast } = useToast();
  const tellCarousels = useSetAtom(lateReportAtom);

  const report = async (work: FinishedWork) => {
    const { id, type, seconds } = work;
    if (type !== 'Practice') return reportLessonProgress(Number(id), true, type);
    const award = await deliver(work, () => reportUserActivityProgress(id, true, seconds));
    if (award !== undefined) tellCarousels({ id });
    return award;
  };

  const { data, refetch } = useQuery({
    queryKey: unsentWorkKey(personId),
    queryFn: async () => {
      if (!personId) return null;
      for (const work of await finishedWork.waiting(personId)) {
        if (!(await finishedWork.resume(personId, work))) continue;
        const award = await report(work);
        // Over the limit is also what the school had heard of before its answer got lost.
        if (award && !award.overTheLimitActivity) showCompletionToast(award);
      }
      return finishedWork.left(personId);
    },
    enabled: !!personId,
    refetchInterval: ({ state }) => (state.data?.count ? NEXT_ATTEMPT_MS : false),
    refetchOnReconnect: 'always',
  });
  // A report is never tried beside an attempt that still runs.
  useOnAppResume(() => void refetch({ cancelRefetch: false }));

  const isFleeting = !!data?.isFleeting;
  useUnsaved(isFleeting);
  const askToStay = useEffectEvent(() =>
    showToast({ message: t('vtapp.lessons.keepOpen'), type: 'warning' }),
  );
  useEffect(() => {
    if (isFleeting) askToStay();
  }, [isFleeting]);
};
