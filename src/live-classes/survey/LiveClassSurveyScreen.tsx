import { useEffect, useEffectEvent } from 'react';
import { log } from '@talkvane/platform';
import { usePersonBadges } from '../../gamification/useGameFetches';
import { navigationRef } from '../../navigation/links/navigationRef';
import { AuthRoute, InitialCheckRoute, RootRoute } from '../../navigation/routes';
import type { NotificationScreenProps } from '../../notifications/detail/screen-props';
import { LiveClassSurvey } from './LiveClassSurvey';
import { LiveClassSurveyQuestionsProvider } from './useLiveClassSurveyQuestions';

/** Asks how a live class was, below what the class has earned. */
export const LiveClassSurveyScreen = ({
  notification: { id, liveSessionId, points, badges },
  close,
}: Pick<NotificationScreenProps, 'notification' | 'close'>) => {
  const [, fetchPersonBadges] = usePersonBadges();

  const showAward = useEffectEvent(async (isLeft: () => boolean) => {
    if (!points && !badges) return;
    const earned = badges ? await fetchPersonBadges(badges.split(',')) : [];
    if (!earned) log.error('There was an error retrieving the badges.');
    if (isLeft() || !navigationRef.isReady()) return;
    navigationRef.navigate(AuthRoute.INITIAL_CHECK, {
      screen: InitialCheckRoute.ROOT,
      params: {
        screen: RootRoute.TOAST_DETAIL,
        params: { points, badges: earned?.map(({ activityBadge }) => activityBadge) ?? [] },
      },
    });
  });
  useEffect(() => {
    let isLeft = false;
    void showAward(() => isLeft);
    return () => {
      isLeft = true;
    };
  }, []);

  return (
    <LiveClassSurveyQuestionsProvider>
      <LiveClassSurvey liveSessionId={liveSessionId} notificationId={id} close={close} />
    </LiveClassSurveyQuestionsProvider>
  );
};
