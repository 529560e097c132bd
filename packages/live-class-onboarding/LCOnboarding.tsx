import { useEffect, useEffectEvent } from 'react';
import type { ViewProps } from 'react-native';
import { CenteredLoading, FailedState } from '@talkvane/components';
import { flex } from '@talkvane/themes';
import { useLCOnboardingContext } from './flow/context';
import { useFinishOnboarding } from './flow/useFinishOnboarding';

/** The step that is due; after the last one the school is told. */
export const LCOnboarding = ({ onLayout }: Pick<ViewProps, 'onLayout'>) => {
  const { CurrentComponent } = useLCOnboardingContext();
  const { handleFinishOnboarding, hasFailed } = useFinishOnboarding();
  const finish = useEffectEvent(handleFinishOnboarding);
  const isFinished = !CurrentComponent;

  useEffect(() => {
    if (isFinished) finish();
  }, [isFinished]);

  if (CurrentComponent) return <CurrentComponent onLayout={onLayout} />;
  // The classes take this place only once the school has been told.
  return hasFailed ? (
    <FailedState onRetry={handleFinishOnboarding} />
  ) : (
    <CenteredLoading size={50} style={flex('flex-1')} />
  );
};
