import { useQueryClient } from '@tanstack/react-query';
import type { BusEvent } from '@talkvane/hooks';
import { EventNames, StudyPlanEvents } from '@talkvane/shared-types';
import { StudyPlanPage, StudyPlanProvider } from '@talkvane/study-plan';
import { useEffect, useEffectEvent } from 'react';
import { DeviceEventEmitter, ScrollView } from 'react-native';
import { useAnalytics } from '../../analytics';
import { useProfileContext } from '../../session';
import { ThemedContainer } from '../../ui';
import { useUpdateProfileAndProgress } from '../useUpdateProfileAndProgress';
import { useWayBack } from '../useWayBack';

const planEvents: string[] = Object.values(StudyPlanEvents);

export const StudyPlanSelectionScreen = () => {
  const queryClient = useQueryClient();
  const { id } = useProfileContext().profile;
  const { log } = useAnalytics();
  const { updateProfileAndProgress } = useUpdateProfileAndProgress();
  const { goBackTwo } = useWayBack();

  const follow = useEffectEvent(async ({ eventType }: BusEvent) => {
    if (!planEvents.includes(eventType)) return;
    log(eventType);
    if (eventType !== StudyPlanEvents.STUDY_PLAN_SAVED) return;
    await updateProfileAndProgress();
    goBackTwo();
  });
  useEffect(() => {
    const { remove } = DeviceEventEmitter.addListener(EventNames.GENERAL, (event) => follow(event));
    return remove;
  }, []);

  return (
    <ThemedContainer safeArea>
      <ScrollView>
        <StudyPlanProvider client={queryClient} personId={id}>
          <StudyPlanPage />
        </StudyPlanProvider>
      </ScrollView>
    </ThemedContainer>
  );
};
