import { useNavigation } from '@react-navigation/native';
import { useHeldPage } from '@talkvane/components';
import { useQueryClient } from '@tanstack/react-query';
import { useBusEvents } from '@talkvane/hooks';
import { useUnsaved } from '@talkvane/platform';
import { EventNames, StudyPlanEvents } from '@talkvane/shared-types';
import { StudyPlanPage, StudyPlanProvider, useStudyPlanContext } from '@talkvane/study-plan';
import { ScrollView } from 'react-native';
import { useAnalytics } from '../../analytics';
import { useProfileContext } from '../../session';
import { ThemedContainer, useLateSteps } from '../../ui';
import { isPlaced, useUpdateProfileAndProgress } from '../useUpdateProfileAndProgress';

const planEvents: string[] = Object.values(StudyPlanEvents);

/** The way back leads from page to page, but not out: below lies only the test, which is done. */
const Pages = () => {
  const navigation = useNavigation();
  const queries = useQueryClient();
  const { CurrentComponent, confirmationStepBack } = useStudyPlanContext();
  // Whoever starts the app anew has taken the test, and is asked for no plan.
  useUnsaved(CurrentComponent !== 'StudyPlanLoadingPage');
  useHeldPage(true, (action) => {
    if (action.type !== 'GO_BACK') navigation.dispatch(action);
    else if (CurrentComponent === 'StudyPlanConfirmationPage' && !queries.isMutating()) {
      confirmationStepBack();
    }
  });
  return (
    // Each page begins at its top.
    <ScrollView key={CurrentComponent} contentContainerStyle={{ flexGrow: 1 }}>
      <StudyPlanPage />
    </ScrollView>
  );
};

export const StudyPlanSelectionScreen = () => {
  const queryClient = useQueryClient();
  const { id } = useProfileContext().profile;
  const { log } = useAnalytics();
  const { updateProfileAndProgress } = useUpdateProfileAndProgress();
  const { goBackTwo } = useLateSteps();

  useBusEvents(EventNames.GENERAL, async ({ eventType }) => {
    if (!planEvents.includes(eventType)) return;
    log(eventType);
    if (eventType !== StudyPlanEvents.STUDY_PLAN_SAVED) return;
    await updateProfileAndProgress(isPlaced);
    goBackTwo();
  });

  return (
    <ThemedContainer safeArea>
      <StudyPlanProvider client={queryClient} personId={id}>
        <Pages />
      </StudyPlanProvider>
    </ThemedContainer>
  );
};
