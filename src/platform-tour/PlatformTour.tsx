import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { studentProfileAtom } from '@talkvane/atoms';
import { isWebAddress, openPage, reportError } from '@talkvane/platform';
import { PlatformTourOnboarding, PlatformTourProvider } from '@talkvane/platform-tour';
import { useOnce } from '@talkvane/utils';
import { useZoom } from '../live-classes/meeting/useZoom';
import { useProfileContext } from '../session';

/** A live tour of the platform: joined, booked, or looked up in the guide. */
export const PlatformTour = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const queryClient = useQueryClient();
  const profile = useAtomValue(studentProfileAtom);
  const { updateProfile } = useProfileContext();
  const { openZoomTest, openPlatformTourZoom } = useZoom();
  // Each test has a meeting of its own.
  const [testMeeting] = useOnce(openZoomTest);
  // Who has taken the tour is no longer invited to it, nor kept from group classes.
  useFocusEffect(useCallback(() => () => void updateProfile(), [updateProfile]));
  if (!profile) return null;

  const openGuide = () => {
    const address = t('url.zoomGuide');
    if (isWebAddress(address)) openPage(address).catch(reportError);
  };
  return (
    <PlatformTourProvider
      queryClient={queryClient}
      onZoomLinkPress={() => void testMeeting()}
      onDownloadPdfPress={openGuide}
      onSignUpPress={(meetingLink) => {
        if (meetingLink) void openPlatformTourZoom(meetingLink);
      }}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <PlatformTourOnboarding onModalClosed={navigation.goBack} />
      </ScrollView>
    </PlatformTourProvider>
  );
};

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
