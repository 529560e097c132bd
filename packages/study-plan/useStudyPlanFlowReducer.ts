import { useState } from 'react';
import { StudyPlanEvents } from '@talkvane/shared-types';
import { useStableCallbacks } from '@talkvane/utils';

type StudyPlanPageName =
  'StudyPlanSelectionPage' | 'StudyPlanConfirmationPage' | 'StudyPlanLoadingPage';

type StudyPlanFlowState = { CurrentComponent: StudyPlanPageName };

const steps = {
  SELECTION_STEP_COMPLETE: {
    from: 'StudyPlanSelectionPage',
    event: StudyPlanEvents.STUDY_PLAN_CONTINUE,
    to: 'StudyPlanConfirmationPage',
  },
  CONFIRMATION_STEP_BACK: {
    from: 'StudyPlanConfirmationPage',
    event: StudyPlanEvents.STUDY_PLAN_BACK,
    to: 'StudyPlanSelectionPage',
  },
  CONFIRMATION_STEP_COMPLETE: {
    from: 'StudyPlanConfirmationPage',
    event: StudyPlanEvents.STUDY_PLAN_SAVED,
    to: 'StudyPlanLoadingPage',
  },
} as const;

type StudyPlanFlowReducerActionType = keyof typeof steps;

/** Switches between the pages. Each completed page emits its event before the next one is shown. */
export const useStudyPlanFlowReducer = (
  initial: StudyPlanFlowState,
  emit: (eventType: string) => void,
) => {
  const [{ CurrentComponent }, setState] = useState(initial);
  const goToNextPage = (action: StudyPlanFlowReducerActionType) => {
    const { from, event, to } = steps[action];
    if (CurrentComponent !== from) {
      console.error(`Cannot dispatch ${action} when CurrentComponent !== ${from}`);
    }
    emit(event);
    setState({ CurrentComponent: to });
  };
  const operations = useStableCallbacks({
    selectionStepComplete: () => goToNextPage('SELECTION_STEP_COMPLETE'),
    confirmationStepBack: () => goToNextPage('CONFIRMATION_STEP_BACK'),
    confirmationStepComplete: () => goToNextPage('CONFIRMATION_STEP_COMPLETE'),
  });
  return { CurrentComponent, ...operations };
};
