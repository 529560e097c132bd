import { useNavigation } from '@react-navigation/native';
import { isBackAction, usePreventLeaving } from '@talkvane/components';
import { useQueryClient } from '@tanstack/react-query';
import { useBusEvents } from '@talkvane/hooks';
import { useUnsaved } from '@talkvane/platform';
import { EventNames, StudyPlanEvents } from '@talkvane/shared-types';
import { StudyPlanPage, StudyPlanProvider, useStudyPlanContext } from '@talkvane/study-plan';
import { ScrollView } from 'react-native';
import { useAnalytics } from '../../analytics';
import { useProfileContext } from '../../session';
import { ThemedContainer, useScopedNavigation } from '../../ui';
import { hasPlacementResult, useUpdateProfileAndProgress } from '../useUpdateProfileAndProgress';

const planEvents: string[] = Object.values(StudyPlanEvents);

/** The pages for choosing a study plan. Back never returns to the finished placement test. */
const Pages = () => {
  const navigation = useNavigation();
  const queryClient = useQueryClient();
  const { CurrentComponent, confirmationStepBack } = useStudyPlanContext();
  // Makes the browser warn before its tab closes, because the app only asks for a study plan once.
  useUnsaved(CurrentComponent !== 'StudyPlanLoadingPage');
  usePreventLeaving(true, (action) => {
    if (!isBackAction(action)) navigation.dispatch(action);
    else if (CurrentComponent === 'StudyPlanConfirmationPage' && !queryClient.isMutating()) {
      confirmationStepBack();
    }
  });
  return (
    // Remounts for each page, so that each page opens scrolled to its top.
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
  const { goBackTwo } = useScopedNavigation();

  useBusEvents(EventNames.GENERAL, async ({ eventType }) => {
    if (!planEvents.includes(eventType)) return;
    log(eventType);
    if (eventType !== StudyPlanEvents.STUDY_PLAN_SAVED) return;
    await updateProfileAndProgress(hasPlacementResult);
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
