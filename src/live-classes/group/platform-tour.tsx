import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { PlatformTourModal as Invitation, VTModal } from '@talkvane/components';
import { HomeRoute, type NavigationWithin } from '../../navigation/routes';
import type { HomeParams } from '../../home/routes';
import { useKravelConfigContext, useProfileContext } from '../../session';

/** Blocks the group classes of students who have to take the platform tour first, and invites them to it. */
export const usePlaftormTourModal = () => {
  const { isPlatformTourGCEnabled } = useKravelConfigContext();
  const { profile, updateProfile } = useProfileContext();
  const [isVisible, setVisible] = useState(false);
  const isBlocked = !!isPlatformTourGCEnabled && !!profile.enforcePlatformTour;
  return {
    shouldShowGCBlockedModal: isBlocked,
    isVisible: isVisible && isBlocked,
    showModal: () => {
      setVisible(true);
      // Refetches the profile, because the student may have taken the tour in the meantime.
      void updateProfile();
    },
    closeModal: () => setVisible(false),
  };
};

type Props = { visible: boolean; onClosePress: () => void };

export const PlatformTourModal = ({ visible, onClosePress }: Props) => {
  const { t } = useTranslation();
  const { navigate } = useNavigation<NavigationWithin<HomeParams>>();
  const shouldOpenTour = useRef(false);
  const openTour = () => navigate(HomeRoute.PLATFORM_TOUR);
  const accept = () => {
    // The tour begins with a modal, which iOS can't show while this one is fading out. So the tour opens
    // afterwards.
    if (Platform.OS === 'ios') shouldOpenTour.current = true;
    else openTour();
    onClosePress();
  };
  const onDismiss = () => {
    if (shouldOpenTour.current) openTour();
    shouldOpenTour.current = false;
  };
  return (
    <VTModal
      visible={visible}
      onClose={onClosePress}
      onDismiss={onDismiss}
      accessibilityLabel={t('onboarding.platformTour.title')}
      showCloseButton={false}
      fullscreenMobile
      style={styles.box}
    >
      <ScrollView>
        <View style={styles.content}>
          <Invitation onButtonPress={accept} onClosePress={onClosePress} />
        </View>
      </ScrollView>
    </VTModal>
  );
};

const styles = StyleSheet.create({
  box: { maxHeight: 600, flexShrink: 1, borderRadius: 16 },
  content: { minHeight: 544 },
});
