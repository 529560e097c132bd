import { pageColumn } from '@talkvane/themes';
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useBusEvents } from '@talkvane/hooks';
import { CertificateAction } from '@talkvane/progress';
import { EventNames } from '@talkvane/shared-types';
import { useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAnalytics } from '../../analytics';
import { homeTabParams, RootRoute, type RootParams } from '../../navigation/routes';
import { TicketBackdrop } from '../../gamification/TicketBackdrop';
import { ReferralBanner, useReferralProgram } from '../../referral';
import { useProfileContext } from '../../session';
import { ModalLeftArrowButton, ThemedContainer } from '../../ui';
import { useCertificateDownload } from './useCertificateDownload';

/** The certificate of one level. Opens from the progress tab, or right after the level's exam. */
export const CertificatesScreen = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { level, backHome, showReferralBanner } =
    useRoute<RouteProp<RootParams, 'Certificates'>>().params;
  const { contactId } = useProfileContext().profile;
  const { isLoadingBonus, localizedBonusAmount } = useReferralProgram();
  const { getLink, handleDownloadCertificate } = useCertificateDownload();
  const { log } = useAnalytics();

  useLayoutEffect(() => {
    const goHome = () => navigation.navigate(RootRoute.TAB, homeTabParams(), { pop: true });
    navigation.setOptions({
      title: t('vtapp.certificates.certificateLevel', { level }),
      ...(backHome && {
        headerLeft: () => (
          <ModalLeftArrowButton accessibilityLabel={t('hr2.common.back')} onPress={goHome} />
        ),
      }),
    });
  }, [navigation, t, level, backHome]);

  useBusEvents(EventNames.TRACKING, ({ eventType }) => void log(eventType));

  return (
    <ThemedContainer safeArea>
      <ScrollView contentContainerStyle={styles.content}>
        <TicketBackdrop style={styles.sky} />
        <CertificateAction
          contactId={contactId}
          level={level}
          downloadAction={() => handleDownloadCertificate(getLink(level))}
        />
        {showReferralBanner && (
          <View style={styles.banner}>
            <ReferralBanner isLoading={isLoadingBonus} referralBonusAmount={localizedBonusAmount} />
          </View>
        )}
      </ScrollView>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  content: { paddingTop: 32, paddingBottom: 24 },
  // The background image behind the upper part of the certificate.
  sky: { position: 'absolute', top: 0, left: 0, right: 0, height: 200 },
  banner: {
    ...pageColumn,
    marginTop: 24,
    paddingHorizontal: 16,
  },
});
