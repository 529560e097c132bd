import { useEffect, useEffectEvent } from 'react';
import type { ViewProps } from 'react-native';
import { CenteredLoading, FailedState } from '@talkvane/components';
import { flex } from '@talkvane/themes';
import { useLCOnboardingContext } from './flow/context';
import { useFinishOnboarding } from './flow/useFinishOnboarding';

/** Shows the current step. After the last one, saves on the server that the onboarding is complete. */
export const LCOnboarding = ({ onLayout }: Pick<ViewProps, 'onLayout'>) => {
  const { CurrentComponent } = useLCOnboardingContext();
  const { handleFinishOnboarding, hasFailed } = useFinishOnboarding();
  const finish = useEffectEvent(handleFinishOnboarding);
  const isFinished = !CurrentComponent;

  useEffect(() => {
    if (isFinished) finish();
  }, [isFinished]);

  if (CurrentComponent) return <CurrentComponent onLayout={onLayout} />;
  // Shows a spinner until the completion is saved. Then the live classes replace the onboarding.
  return hasFailed ? (
    <FailedState onRetry={handleFinishOnboarding} />
  ) : (
    <CenteredLoading size={50} style={flex('flex-1')} />
  );
};
