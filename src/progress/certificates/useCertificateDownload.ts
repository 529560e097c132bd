import { openExternalPage } from '@talkvane/components';
import { useConfigContext } from '../../config';
import { useLoginContext } from '../../session';

/**
 * Certificates are on the school's web site. Never share the link, because it contains the student's token.
 */
export const useCertificateDownload = () => {
  const { learningPlatform } = useConfigContext().config;
  const { token } = useLoginContext();
  return {
    getLink: (level: number) =>
      `${learningPlatform}/progress/certificate/${level}?vt_sso_token=${token?.accessToken}`,
    handleDownloadCertificate: (url: string) => {
      openExternalPage(url);
    },
  };
};
