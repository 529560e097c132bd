import { useNavigation } from '@react-navigation/native';
import { CertificatesList, ProgressPageProvider } from '@talkvane/progress';
import { TrackEventTypes } from '@talkvane/shared-types';
import { useQueryClient } from '@tanstack/react-query';
import { useAnalytics } from '../../analytics';
import type { NavigationWithin } from '../../navigation/routes';
import { useLoginContext } from '../../session';
import { ProgressRoute, type ProgressParams } from '../routes';
import { useCertificateDownload } from './useCertificateDownload';

export const CertificatesTabScreen = () => {
  const navigation = useNavigation<NavigationWithin<ProgressParams>>();
  const { log } = useAnalytics();
  const { getLink, handleDownloadCertificate } = useCertificateDownload();
  return (
    <ProgressPageProvider
      queryClient={useQueryClient()}
      personId={useLoginContext().user?.id}
      handleDownloadCertificate={(level) => handleDownloadCertificate(getLink(level))}
      handleShareCertificate={(level) => {
        void log(TrackEventTypes.SOCIAL_SHARING_START_PROGRESS);
        navigation.navigate(ProgressRoute.CERTIFICATE_ACTION, { level });
      }}
    >
      <CertificatesList />
    </ProgressPageProvider>
  );
};
