import { useEffect, useEffectEvent } from 'react';
import type { ViewProps } from 'react-native';
import { CenteredLoading, FailedState } from '@talkvane/components';
import { useLCOnboardingContext } from './flow/context';
import { useFinishOnboarding } from './flow/useFinishOnboarding';

/** A placeholder as high as a step, so that what follows on the page keeps its place. */
export const LCOnboardingLoading = () => {
  const { isLfa } = useLCOnboardingContext();
  return <CenteredLoading size={50} style={{ minHeight: isLfa ? 700 : 600 }} />;
};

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
  return hasFailed ? <FailedState onRetry={handleFinishOnboarding} /> : <LCOnboardingLoading />;
};
