import { useNavigation } from '@react-navigation/native';
import { OnboardingBanner } from '@talkvane/components';
import { StyleSheet, View } from 'react-native';
import type { NavigationWithin } from '../../navigation/routes';
import { useProfileContext } from '../../session';
import { HomeRoute, type HomeParams } from '../routes';
import { halfRow } from '../width';

/** Whether to invite the student to the platform tour. Students with free access don't get one. */
export const useShowPlatformTour = () => {
  const { lfa, showPlatformTourBanner } = useProfileContext().profile;
  return { showPlatformTourBanner: !lfa && !!showPlatformTourBanner };
};

/** Invites new students to a tour of the platform. */
export const OnboardingBannerSection = () => {
  const navigation = useNavigation<NavigationWithin<HomeParams>>();
  if (!useShowPlatformTour().showPlatformTourBanner) return null;
  return (
    <View style={styles.banner}>
      <OnboardingBanner onStartPress={() => navigation.navigate(HomeRoute.PLATFORM_TOUR)} />
    </View>
  );
};

// Cancels the banner's own bottom margin of 20, because the next section has its own spacing.
const styles = StyleSheet.create({ banner: { ...halfRow, marginBottom: -20 } });
