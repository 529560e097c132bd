import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { studentProfileAtom } from '@talkvane/atoms';
import { openPage, showFailure } from '@talkvane/components';
import { PlatformTourOnboarding, PlatformTourProvider } from '@talkvane/platform-tour';
import { useZoom } from '../live-classes/meeting/useZoom';
import { useProfileContext } from '../session';

/** A live tour of the platform: joined, booked, or looked up in the guide. */
const PlatformTour = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const queryClient = useQueryClient();
  const profile = useAtomValue(studentProfileAtom);
  const { updateProfile } = useProfileContext();
  const { openZoomTest, openPlatformTourZoom } = useZoom();
  // Who has taken the tour is no longer invited to it, nor kept from group classes.
  useFocusEffect(useCallback(() => () => void updateProfile(), [updateProfile]));
  if (!profile) return null;

  return (
    <PlatformTourProvider
      queryClient={queryClient}
      onZoomLinkPress={openZoomTest}
      onDownloadPdfPress={() => openPage(t('url.zoomGuide'))}
      onSignUpPress={(link) => (link ? openPlatformTourZoom(link) : showFailure())}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <PlatformTourOnboarding onModalClosed={navigation.goBack} />
      </ScrollView>
    </PlatformTourProvider>
  );
};

export default PlatformTour;

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
