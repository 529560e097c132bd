import { log } from '@talkvane/platform';
import {
  LCOboardingEventType,
  LCOnboardingTrackEvent,
  LFATrackEvents,
  type TeacherType,
} from '@talkvane/shared-types';
import { useStableCallbacks } from '@talkvane/utils';
import { useReducer } from 'react';
import { BookClassInfoStep } from '../classes/BookClassInfoStep';
import { ChooseTeacherStep } from '../steps/ChooseTeacherStep';
import { ClassroomInteractionInfoStep } from '../steps/ClassroomInteractionInfoStep';
import { CongratulationsStep } from '../steps/CongratulationsStep';
import { WelcomeStep } from '../steps/WelcomeStep';
import type { LCOnboardingFlowState, StepComponent, StepOperations } from './context';
import { LCOnboardingFlow, type ActionType } from './flow';

const stepByAction: Record<ActionType, { name: string; step: StepComponent }> = {
  WELCOME_STEP_COMPLETE: { name: 'WelcomeStep', step: WelcomeStep },
  CHOOSE_TEACHER_STEP_COMPLETE: { name: 'ChooseTeacherStep', step: ChooseTeacherStep },
  BOOK_CLASS_INFO_STEP_COMPLETE: { name: 'BookClassInfoStep', step: BookClassInfoStep },
  CLASSROOM_INTERACTION_INFO_STEP_COMPLETE: {
    name: 'ClassroomInteractionInfoStep',
    step: ClassroomInteractionInfoStep,
  },
  CONGRATULATIONS_STEP_COMPLETE: { name: 'CongratulationsStep', step: CongratulationsStep },
};

/** Logs an error if the completed step isn't the current one. The onboarding continues anyway. */
const checkCurrentComponent = (type: ActionType, current: StepComponent | null) => {
  const { name, step } = stepByAction[type];
  if (current !== step) log.error(`Cannot dispatch ${type} when CurrentComponent !== ${name}`);
};

type Options = {
  initialState: LCOnboardingFlowState;
  emit: (eventType: string, data?: unknown) => void;
  /**
   * Whether the student has free access, for the analytics events. Unlike `initialState.isLfa`, it can change
   * later.
   */
  isLfa: boolean;
};

export const useLCOnboardingFlowReducer = ({ initialState, emit, isLfa }: Options) => {
  const [state, dispatch] = useReducer(LCOnboardingFlow, initialState);

  const complete = (type: ActionType, event?: string, data?: TeacherType) => {
    checkCurrentComponent(type, state.CurrentComponent);
    // Emits the event first, so that listeners run before the next step renders.
    if (event) {
      emit(LCOboardingEventType.LC_ONBOARDING_TRACKING_EVENT, { event, ...(data && { data }) });
    }
    dispatch({ type, data });
  };
  const operations: StepOperations = useStableCallbacks({
    welcomeStepComplete: () =>
      complete(
        'WELCOME_STEP_COMPLETE',
        isLfa ? LFATrackEvents.LFA_LC_ONBOARDING_START : LCOnboardingTrackEvent.LC_ONBOARDING_START,
      ),
    chooseTeacherStepComplete: (teacherType: TeacherType) =>
      complete(
        'CHOOSE_TEACHER_STEP_COMPLETE',
        isLfa
          ? LFATrackEvents.LFA_LC_ONBOARDING_STEP1_SAVE
          : LCOnboardingTrackEvent.LC_ONBOARDING_STEP1_SAVE,
        teacherType,
      ),
    bookClassInfoStepComplete: () =>
      complete(
        'BOOK_CLASS_INFO_STEP_COMPLETE',
        LCOnboardingTrackEvent.LC_ONBOARDING_STEP2_CONTINUE,
      ),
    classroomInteractionInfoStepComplete: () =>
      complete(
        'CLASSROOM_INTERACTION_INFO_STEP_COMPLETE',
        LCOnboardingTrackEvent.LC_ONBOARDING_STEP3_FINISH,
      ),
    congratulationsStepComplete: () => complete('CONGRATULATIONS_STEP_COMPLETE'),
  });
  return { ...state, ...operations };
};
