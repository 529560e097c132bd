import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { studentProfileAtom } from '@talkvane/atoms';
import { openExternalPage, showErrorToast } from '@talkvane/components';
import { PlatformTourOnboarding, PlatformTourProvider } from '@talkvane/platform-tour';
import { useZoom } from '../live-classes/meeting/useZoom';
import { useProfileContext } from '../session';

/** Lets students join or book a live tour of the platform, or open a guide to the meetings. */
const PlatformTour = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const queryClient = useQueryClient();
  const profile = useAtomValue(studentProfileAtom);
  const { updateProfile } = useProfileContext();
  const { openZoomTest, openPlatformTourZoom } = useZoom();
  // Refetches the profile when the student leaves. After a tour, the home hides the invitation and unlocks
  // group classes.
  useFocusEffect(useCallback(() => () => void updateProfile(), [updateProfile]));
  if (!profile) return null;

  return (
    <PlatformTourProvider
      queryClient={queryClient}
      onZoomLinkPress={openZoomTest}
      onDownloadPdfPress={() => openExternalPage(t('url.zoomGuide'))}
      onSignUpPress={(link) => (link ? openPlatformTourZoom(link) : showErrorToast())}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <PlatformTourOnboarding onModalClosed={navigation.goBack} />
      </ScrollView>
    </PlatformTourProvider>
  );
};

export default PlatformTour;

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
