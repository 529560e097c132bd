import { FailedState } from '@talkvane/components';
import type { BusEvent } from '@talkvane/hooks';
import {
  LCOnboarding,
  LCOnboardingLoading,
  LCOnboardingProvider,
} from '@talkvane/live-class-onboarding';
import { EventNames, LCOboardingEventType } from '@talkvane/shared-types';
import { useEffect, useEffectEvent, useState } from 'react';
import { DeviceEventEmitter, StyleSheet, View } from 'react-native';
import { useAnalytics } from '../../analytics';
import { useProfileContext } from '../../session';

/** Leads new students into live classes, in the place where these will be. */
export const LiveClassOnboarding = () => {
  const { profile, loading, updateProfile } = useProfileContext();
  const { log } = useAnalytics();
  /** The school knows that the onboarding was taken, and the profile doesn't yet say so. */
  const [isTaken, setIsTaken] = useState(false);

  const reloadProfile = async () => {
    setIsTaken(true);
    // While it can't be had, the onboarding would tell the school its end again and again.
    if (await updateProfile()) setIsTaken(false);
  };
  const onEvent = useEffectEvent(({ eventType, data }: BusEvent) => {
    if (eventType === LCOboardingEventType.LC_ONBOARDING_TRACKING_EVENT) {
      void log((data as { event: string }).event);
    }
    if (eventType === LCOboardingEventType.LC_ONBOARDING_FINISHED) void reloadProfile();
  });
  useEffect(() => {
    const listener = DeviceEventEmitter.addListener(EventNames.TRACKING, onEvent);
    return () => listener.remove();
  }, []);

  const content = isTaken ? <FailedState onRetry={reloadProfile} /> : <LCOnboarding />;
  return (
    <LCOnboardingProvider
      bilingualEnabled={profile.bilingualEnabled}
      isLfa={profile.lfa}
      personId={profile.id}
    >
      <View style={styles.area}>{loading ? <LCOnboardingLoading /> : content}</View>
    </LCOnboardingProvider>
  );
};

const styles = StyleSheet.create({ area: { width: '100%' } });
