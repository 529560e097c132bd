import type { TeacherType } from '@talkvane/shared-types';
import { BookClassInfoStep } from '../classes/BookClassInfoStep';
import { ChooseTeacherStep } from '../steps/ChooseTeacherStep';
import { ClassroomInteractionInfoStep } from '../steps/ClassroomInteractionInfoStep';
import { CongratulationsStep } from '../steps/CongratulationsStep';
import type { LCOnboardingFlowState, StepComponent } from './context';

export const LCOnboardingFlowReducerActionType = {
  WELCOME_STEP_COMPLETE: 'WELCOME_STEP_COMPLETE',
  CHOOSE_TEACHER_STEP_COMPLETE: 'CHOOSE_TEACHER_STEP_COMPLETE',
  BOOK_CLASS_INFO_STEP_COMPLETE: 'BOOK_CLASS_INFO_STEP_COMPLETE',
  CLASSROOM_INTERACTION_INFO_STEP_COMPLETE: 'CLASSROOM_INTERACTION_INFO_STEP_COMPLETE',
  CONGRATULATIONS_STEP_COMPLETE: 'CONGRATULATIONS_STEP_COMPLETE',
} as const;
export type ActionType = keyof typeof LCOnboardingFlowReducerActionType;

const CHOOSE_TEACHER = 'vtapp.lconboarding.step1.name';
const BOOK_CLASS = 'vtapp.lconboarding.step2.name';
const CLASSROOM = 'vtapp.lconboarding.step3.name';

type InitialState = { steps: string[]; CurrentComponent: StepComponent | null };

/** Returns the names of the student's onboarding steps, and the component that renders the first one. */
export const defineInitialState = (bilingualEnabled: boolean, isLfa: boolean): InitialState => {
  if (bilingualEnabled) {
    return {
      steps: isLfa ? [CHOOSE_TEACHER] : [CHOOSE_TEACHER, BOOK_CLASS, CLASSROOM],
      CurrentComponent: ChooseTeacherStep,
    };
  }
  return isLfa
    ? { steps: [], CurrentComponent: null }
    : { steps: [BOOK_CLASS, CLASSROOM], CurrentComponent: BookClassInfoStep };
};

type Action = { type: ActionType; data?: TeacherType };

export const LCOnboardingFlow = (
  state: LCOnboardingFlowState,
  { type, data }: Action,
): LCOnboardingFlowState => {
  const currentStep = state.currentStep + 1;
  switch (type) {
    case 'WELCOME_STEP_COMPLETE':
      return {
        ...state,
        currentStep,
        ...defineInitialState(state.bilingualEnabled, state.isLfa),
      };
    case 'CHOOSE_TEACHER_STEP_COMPLETE':
      return {
        ...state,
        currentStep,
        CurrentComponent: state.isLfa ? CongratulationsStep : BookClassInfoStep,
        selectedTeacherType: data,
      };
    case 'BOOK_CLASS_INFO_STEP_COMPLETE':
      return { ...state, currentStep, CurrentComponent: ClassroomInteractionInfoStep };
    case 'CLASSROOM_INTERACTION_INFO_STEP_COMPLETE':
      return { ...state, currentStep, CurrentComponent: CongratulationsStep };
    case 'CONGRATULATIONS_STEP_COMPLETE':
      return { ...state, CurrentComponent: null };
    default:
      return state;
  }
};
