import type { LCOnboardingFlowState } from './context';
import { LCOnboardingFlow, type ActionType } from './flow';
import { finishRetryDelay } from './useFinishOnboarding';

const begin = (bilingualEnabled: boolean, isLfa: boolean): LCOnboardingFlowState => ({
  steps: [],
  currentStep: 0,
  CurrentComponent: () => null,
  bilingualEnabled,
  isLfa,
});
const next: Record<string, ActionType> = {
  ChooseTeacherStep: 'CHOOSE_TEACHER_STEP_COMPLETE',
  BookClassInfoStep: 'BOOK_CLASS_INFO_STEP_COMPLETE',
  ClassroomInteractionInfoStep: 'CLASSROOM_INTERACTION_INFO_STEP_COMPLETE',
  CongratulationsStep: 'CONGRATULATIONS_STEP_COMPLETE',
};

test.each([
  [
    true,
    false,
    3,
    'ChooseTeacherStep 1, BookClassInfoStep 2, ClassroomInteractionInfoStep 3, CongratulationsStep 4',
  ],
  [true, true, 1, 'ChooseTeacherStep 1, CongratulationsStep 2'],
  [false, false, 2, 'BookClassInfoStep 1, ClassroomInteractionInfoStep 2, CongratulationsStep 3'],
  [false, true, 0, ''],
])(
  'the onboarding has the right steps if bilingual teachers are %s and free access is %s',
  (bilingualEnabled, isLfa, stepCount, expectedSteps) => {
    let state = LCOnboardingFlow(begin(bilingualEnabled, isLfa), { type: 'WELCOME_STEP_COMPLETE' });
    expect(state.steps).toHaveLength(stepCount);
    const seen = [];
    while (state.CurrentComponent) {
      const { name } = state.CurrentComponent;
      seen.push(`${name} ${state.currentStep}`);
      state = LCOnboardingFlow(state, { type: next[name], data: 'NATIVE' });
    }
    expect(seen.join(', ')).toBe(expectedSteps);
    expect(state.selectedTeacherType).toBe(bilingualEnabled ? 'NATIVE' : undefined);
  },
);

test('saving the completed onboarding is retried after 1, 1, 4 and 8 seconds', () => {
  expect([0, 1, 2, 3].map(finishRetryDelay)).toEqual([1000, 1000, 4000, 8000]);
});
