import { useCallback } from 'react';
import { CertificateService } from '@talkvane/services';
import { useEnvironmentContext } from './environment';

export const useGetCertificateDownloadUrl = () => {
  const { environment } = useEnvironmentContext();
  const getCertificateDownloadUrl = useCallback(
    (level: number, contactId: string) =>
      CertificateService.getCertificateDownloadUrl(environment, level, contactId),
    [environment],
  );
  return { getCertificateDownloadUrl };
};
