import { openPage } from '@talkvane/components';
import { useConfigContext } from '../../config';
import { useLoginContext } from '../../session';

/** The school's web site has the certificates; its address lets the student in, so it is no link to share. */
export const useCertificateDownload = () => {
  const { learningPlatform } = useConfigContext().config;
  const { token } = useLoginContext();
  return {
    getLink: (level: number) =>
      `${learningPlatform}/progress/certificate/${level}?vt_sso_token=${token?.accessToken}`,
    handleDownloadCertificate: (address: string) => {
      openPage(address);
    },
  };
};
