import { CenteredLoading, FailedState } from '@talkvane/components';
import { useBusEvents } from '@talkvane/hooks';
import { LCOnboarding, LCOnboardingProvider } from '@talkvane/live-class-onboarding';
import { EventNames, LCOboardingEventType } from '@talkvane/shared-types';
import { flex } from '@talkvane/themes';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnalytics } from '../../analytics';
import { useProfileContext } from '../../session';

/** Introduces new students to live classes. The home shows it instead of the class cards. */
export const LiveClassOnboarding = () => {
  const { profile, loading, updateProfile } = useProfileContext();
  const { log } = useAnalytics();
  /** Set when the onboarding is finished. The classes appear once the refetched profile confirms that. */
  const [end, setEnd] = useState<'waiting' | 'failed'>();

  const reloadProfile = async () => {
    setEnd('waiting');
    if (!(await updateProfile())?.lcOnboardingTaken) setEnd('failed');
  };
  useBusEvents(EventNames.TRACKING, ({ eventType, data }) => {
    if (eventType === LCOboardingEventType.LC_ONBOARDING_TRACKING_EVENT) {
      void log((data as { event: string }).event);
    }
    if (eventType === LCOboardingEventType.LC_ONBOARDING_FINISHED) void reloadProfile();
  });

  const isWaiting = loading || end === 'waiting';
  // Shows a retry button if the profile fails to load after the onboarding. Rendering the onboarding again
  // would report its end a second time.
  const content = end ? <FailedState onRetry={reloadProfile} /> : <LCOnboarding />;
  return (
    <LCOnboardingProvider
      bilingualEnabled={profile.bilingualEnabled}
      isLfa={profile.lfa}
      personId={profile.id}
    >
      <View style={[styles.area, { minHeight: profile.lfa ? 700 : 600 }]}>
        {isWaiting ? <CenteredLoading size={50} style={flex('flex-1')} /> : content}
      </View>
    </LCOnboardingProvider>
  );
};

const styles = StyleSheet.create({ area: { width: '100%' } });
