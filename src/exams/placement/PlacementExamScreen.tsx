import { StackActions, useNavigation } from '@react-navigation/native';
import { reportError } from '@talkvane/platform';
import { PersonProfileService } from '@talkvane/services';
import { useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { AnalyticsEvent, useAnalytics } from '../../analytics';
import { environmentAtom } from '../../config';
import { useProfileContext } from '../../session';
import type { NavigationWithin } from '../../navigation/routes';
import { useScopedNavigation } from '../../ui';
import { BaseExam } from '../BaseExam';
import { PlacementExamRoute, type PlacementExamParams } from '../routes';
import { hasEnded, LearnositySuccessUrl } from '../success-urls';
import { useExamUrl } from '../useExamUrl';
import { hasPlacementResult, useUpdateProfileAndProgress } from '../useUpdateProfileAndProgress';

const { PLACEMENT_QUIZ } = LearnositySuccessUrl;
const MAX_RETRIES = 10;
/** Key of the query that checks whether the student had finished the placement test before closing it. */
export const placementTestTakenKey = ['placement-exam-taken'];

export const PlacementExamScreen = () => {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationWithin<PlacementExamParams>>();
  const { id, lfa = false, b2b = false } = useProfileContext().profile;
  const environment = useAtomValue(environmentAtom);
  const queryClient = useQueryClient();
  const { logLFA } = useAnalytics();
  const { updateProfileAndProgress } = useUpdateProfileAndProgress();
  const { goBackTwo } = useScopedNavigation();
  const url = useExamUrl('placement-quiz', {
    isLfa: lfa,
    isB2b: b2b,
    successUrl: PLACEMENT_QUIZ,
  });

  const handleUrlChange = async (openedUrl: string) => {
    if (!hasEnded(openedUrl, PLACEMENT_QUIZ)) return;
    logLFA(AnalyticsEvent.LFAV2_PLACEMENT_TEST_FINISH);
    if (lfa || b2b) {
      await updateProfileAndProgress(hasPlacementResult);
      goBackTwo();
      return;
    }
    // Doesn't refetch the profile yet, because the updated profile would open the home before the student has
    // chosen a study plan. Replaces the finished exam, so that Back doesn't return to it.
    navigation.dispatch(StackActions.replace(PlacementExamRoute.STUDY_PLAN_SELECTION_SCREEN));
  };

  const choosePlan = async () => {
    // Doesn't store the fetched profile in the app, because it would open the home before the student has
    // chosen a study plan.
    const { vtPlacementTestTaken } = await queryClient.fetchQuery({
      queryKey: [...placementTestTakenKey, id],
      queryFn: () => PersonProfileService.getLiteProfileById(environment, id!),
      // Browsers cancel requests that start during a Back navigation, so the app retries this one.
      retry: MAX_RETRIES,
      gcTime: 0,
    });
    if (vtPlacementTestTaken) navigation.navigate(PlacementExamRoute.STUDY_PLAN_SELECTION_SCREEN);
  };

  return (
    <BaseExam
      url={url}
      title={t('profile.statistics.PlacementTest')}
      onUrlChange={handleUrlChange}
      onClose={lfa || b2b ? undefined : () => choosePlan().catch(reportError)}
    />
  );
};
