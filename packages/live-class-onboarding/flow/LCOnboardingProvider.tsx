import { useEventEmmiter } from '@talkvane/hooks';
import { EventNames } from '@talkvane/shared-types';
import { useShallowMemo } from '@talkvane/utils';
import { useMemo, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { WelcomeStep } from '../steps/WelcomeStep';
import { LCOnboardingContext } from './context';
import { useLCOnboardingFlowReducer } from './useLCOnboardingFlowReducer';

type Props = {
  /** Whether the student may choose between native and bilingual teachers. */
  bilingualEnabled?: boolean;
  /** Whether the student has free access. The onboarding is shorter then. */
  isLfa?: boolean;
  personId?: number;
  children: ReactNode;
};

export const LCOnboardingProvider = ({
  bilingualEnabled = false,
  isLfa = false,
  personId,
  children,
}: Props) => {
  const { t } = useTranslation();
  const { emit } = useEventEmmiter(EventNames.TRACKING);
  const { steps, ...flow } = useLCOnboardingFlowReducer({
    emit,
    isLfa,
    initialState: {
      steps: [],
      currentStep: 0,
      CurrentComponent: WelcomeStep,
      bilingualEnabled,
      isLfa,
    },
  });
  const value = useShallowMemo({
    ...flow,
    selectedTeacherType: flow.selectedTeacherType,
    steps: useMemo(() => steps.map((key) => t(key)), [steps, t]),
    bilingualEnabled,
    isLfa,
    personId,
    emit,
  });
  return <LCOnboardingContext value={value}>{children}</LCOnboardingContext>;
};
