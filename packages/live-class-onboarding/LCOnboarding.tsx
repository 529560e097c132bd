import { useEffect, useEffectEvent } from 'react';
import type { ViewProps } from 'react-native';
import { useLCOnboardingContext } from './flow/context';
import { useFinishOnboarding } from './flow/useFinishOnboarding';

/** The step that is due; after the last one the school is told. */
export const LCOnboarding = ({ onLayout }: Pick<ViewProps, 'onLayout'>) => {
  const { CurrentComponent } = useLCOnboardingContext();
  const { handleFinishOnboarding } = useFinishOnboarding();
  const finish = useEffectEvent(handleFinishOnboarding);
  const isFinished = !CurrentComponent;

  useEffect(() => {
    if (isFinished) finish();
  }, [isFinished]);

  return CurrentComponent && <CurrentComponent onLayout={onLayout} />;
};
