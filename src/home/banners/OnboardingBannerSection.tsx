import { useNavigation } from '@react-navigation/native';
import { OnboardingBanner } from '@talkvane/components';
import { StyleSheet, View } from 'react-native';
import type { NavigationWithin } from '../../navigation/routes';
import { useProfileContext } from '../../session';
import { HomeRoute, type HomeParams } from '../routes';
import { halfRow } from '../width';

/** Free access has no platform tour. */
export const useShowPlatformTour = () => {
  const { lfa, showPlatformTourBanner } = useProfileContext().profile;
  return { showPlatformTourBanner: !lfa && !!showPlatformTourBanner };
};

/** Invites students who are new to a tour of the platform. */
export const OnboardingBannerSection = () => {
  const navigation = useNavigation<NavigationWithin<HomeParams>>();
  if (!useShowPlatformTour().showPlatformTourBanner) return null;
  return (
    <View style={styles.place}>
      <OnboardingBanner onStartPress={() => navigation.navigate(HomeRoute.PLATFORM_TOUR)} />
    </View>
  );
};

// The banner leaves 20 on every side; what follows brings its own space.
const styles = StyleSheet.create({ place: { ...halfRow, marginBottom: -20 } });
