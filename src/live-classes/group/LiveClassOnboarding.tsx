import { Loading } from '@talkvane/components';
import type { BusEvent } from '@talkvane/hooks';
import { LCOnboarding, LCOnboardingProvider } from '@talkvane/live-class-onboarding';
import { EventNames, LCOboardingEventType } from '@talkvane/shared-types';
import { useEffect, useEffectEvent } from 'react';
import { DeviceEventEmitter, StyleSheet, View } from 'react-native';
import { useAnalytics } from '../../analytics';
import { useProfileContext } from '../../session';

/** Leads new students into live classes, in the place where these will be. */
export const LiveClassOnboarding = () => {
  const { profile, loading, updateProfile } = useProfileContext();
  const { log } = useAnalytics();

  const onEvent = useEffectEvent(({ eventType, data }: BusEvent) => {
    if (eventType === LCOboardingEventType.LC_ONBOARDING_TRACKING_EVENT) {
      void log((data as { event: string }).event);
    }
    // The profile then says that the onboarding was taken.
    if (eventType === LCOboardingEventType.LC_ONBOARDING_FINISHED) void updateProfile();
  });
  useEffect(() => {
    const listener = DeviceEventEmitter.addListener(EventNames.TRACKING, onEvent);
    return () => listener.remove();
  }, []);

  return (
    <LCOnboardingProvider
      bilingualEnabled={profile.bilingualEnabled}
      isLfa={profile.lfa}
      personId={profile.id}
    >
      <View style={styles.area}>
        {loading ? (
          <View style={[styles.loading, { minHeight: profile.lfa ? 700 : 600 }]}>
            <Loading size={50} />
          </View>
        ) : (
          <LCOnboarding />
        )}
      </View>
    </LCOnboardingProvider>
  );
};

const styles = StyleSheet.create({
  area: { width: '100%' },
  loading: { alignItems: 'center', justifyContent: 'center' },
});
