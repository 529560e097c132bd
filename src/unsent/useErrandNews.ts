import { useToastMessage } from '@talkvane/components';
import { useQueryClient } from '@tanstack/react-query';
import { useSetAtom } from 'jotai';
import { useTranslation } from 'react-i18next';
import { useToast, type GamificationAward } from '../gamification';
import { getCourseTitleParts } from '../lessons/course-lesson';
import { useMidlevelDialog } from '../lessons/progress/useMidlevelDialog';
import { reloadLessons } from '../lessons/useLessons';
import { finishedPracticeAtom } from '../practice/carousel/finished-practice';
import { useUserProgressContext } from '../session';
import type { AnswerTo } from './errands';
import type { News } from './sending';

/** What changes in the app once the school has an errand, and what the student is told. */
export const useErrandNews = () => {
  const { t } = useTranslation();
  const queries = useQueryClient();
  const { showToast } = useToastMessage();
  const { updateUserProgress } = useUserProgressContext();
  const { showCompletionToast } = useToast();
  const { showIfWanted } = useMidlevelDialog();
  const tellCarousels = useSetAtom(finishedPracticeAtom);
  const warn = (message: string) => showToast({ message, type: 'warning' });

  const followUp = ({ errand: { type, id }, answer, isAwaited }: News) => {
    if (type === 'Answers') showIfWanted(answer as AnswerTo<'Answers'>);
    if (type !== 'Lesson' && type !== 'Practice') return;
    // Nobody waits for these: without a connection they end only when that is back.
    if (type === 'Lesson') void reloadLessons(queries);
    void updateUserProgress();
    if (type === 'Practice') tellCarousels({ id });
    // Lessons tell of their award themselves, or leave it.
    else if (isAwaited) return;
    const award = answer as GamificationAward | null;
    // Over the limit is also what the school had heard of before its answer got lost.
    if (award && (isAwaited || !award.overTheLimitActivity)) showCompletionToast(award);
  };

  return (news: News, isFleeting: boolean) => {
    const { errand, became, isAwaited } = news;
    if (became === 'sent') return followUp(news);
    const isGivenUp = became === 'given up';
    if (errand.type === 'Industries' && isGivenUp) warn(t('industrycontent.selected.saveError'));
    if (errand.type !== 'Lesson' && errand.type !== 'Practice') return;
    const title = getCourseTitleParts(errand.title).join(', ');
    if (isGivenUp) warn(t('vtapp.lessons.givenUp', { title: title && ` (${title})` }));
    // Until the next attempt it looks unfinished.
    else if (isAwaited && !isFleeting) warn(t('vtapp.lessons.notSaved'));
  };
};
