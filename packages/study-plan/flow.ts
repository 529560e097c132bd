import { useCallback, useMemo, useReducer } from 'react';
import { StudyPlanEvents } from '@talkvane/shared-types';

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

const reduce = (
  _: StudyPlanFlowState,
  action: StudyPlanFlowReducerActionType,
): StudyPlanFlowState => ({
  CurrentComponent: steps[action].to,
});

/** Which page shows. Whoever hosts the pages hears of each step before it is taken. */
export const useStudyPlanFlowReducer = (
  initial: StudyPlanFlowState,
  emit: (eventType: string) => void,
) => {
  const [{ CurrentComponent }, dispatch] = useReducer(reduce, initial);
  const take = useCallback(
    (action: StudyPlanFlowReducerActionType) => () => {
      const { from, event } = steps[action];
      if (CurrentComponent !== from) {
        console.error(`Cannot dispatch ${action} when CurrentComponent !== ${from}`);
      }
      emit(event);
      dispatch(action);
    },
    [CurrentComponent, emit],
  );
  return useMemo(
    () => ({
      CurrentComponent,
      selectionStepComplete: take('SELECTION_STEP_COMPLETE'),
      confirmationStepBack: take('CONFIRMATION_STEP_BACK'),
      confirmationStepComplete: take('CONFIRMATION_STEP_COMPLETE'),
    }),
    [CurrentComponent, take],
  );
};
