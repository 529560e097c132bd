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
import { useLateSteps } from '../../ui';
import { BaseExam } from '../BaseExam';
import { PlacementExamRoute, type PlacementExamParams } from '../routes';
import { hasEnded, LearnositySuccessUrl } from '../success-urls';
import { useExamAddress } from '../useExamAddress';
import { isPlaced, useUpdateProfileAndProgress } from '../useUpdateProfileAndProgress';

const { PLACEMENT_QUIZ } = LearnositySuccessUrl;
const MOST_TRIES = 10;
/** The question whether a test that was closed had ended, and a plan is to be chosen. */
export const wasTakenKey = ['placement-exam-taken'];

export const PlacementExamScreen = () => {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationWithin<PlacementExamParams>>();
  const { id, lfa = false, b2b = false } = useProfileContext().profile;
  const environment = useAtomValue(environmentAtom);
  const queries = useQueryClient();
  const { logLFA } = useAnalytics();
  const { updateProfileAndProgress } = useUpdateProfileAndProgress();
  const { goBackTwo } = useLateSteps();
  const url = useExamAddress('placement-quiz', {
    isLfa: lfa,
    isB2b: b2b,
    successUrl: PLACEMENT_QUIZ,
  });

  const moveOn = async (address: string) => {
    if (!hasEnded(address, PLACEMENT_QUIZ)) return;
    logLFA(AnalyticsEvent.LFAV2_PLACEMENT_TEST_FINISH);
    if (lfa || b2b) {
      await updateProfileAndProgress(isPlaced);
      goBackTwo();
      return;
    }
    // No refresh yet: with its result the profile would lead past the study plan.
    // The exam's page has ended: nobody should come back to it.
    navigation.dispatch(StackActions.replace(PlacementExamRoute.STUDY_PLAN_SELECTION_SCREEN));
  };

  const choosePlan = async () => {
    // Into the profile that the app goes by, the answer would lead past the study plan.
    const { vtPlacementTestTaken } = await queries.fetchQuery({
      queryKey: [...wasTakenKey, id],
      queryFn: () => PersonProfileService.getLiteProfileById(environment, id!),
      // A browser that goes back drops the requests of that moment.
      retry: MOST_TRIES,
      gcTime: 0,
    });
    if (vtPlacementTestTaken) navigation.navigate(PlacementExamRoute.STUDY_PLAN_SELECTION_SCREEN);
  };

  return (
    <BaseExam
      url={url}
      title={t('profile.statistics.PlacementTest')}
      onUrlChange={moveOn}
      onClose={lfa || b2b ? undefined : () => choosePlan().catch(reportError)}
    />
  );
};
