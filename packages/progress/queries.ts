import { skipToken, useQuery } from '@tanstack/react-query';
import { QueryKeys, useEnvironmentContext, useQueryById } from '@talkvane/hooks';
import { asListOf, CertificateService, ProgressService } from '@talkvane/services';

export const useGetProgress = (personId?: number) =>
  useQueryById(QueryKeys.Progress, personId, async (environment, id) => {
    const progress = await ProgressService.getProgress(environment, id);
    return { ...progress, levels: asListOf(progress, 'levels', 'levelNum') };
  });

export const useGetCertificateInfo = (level?: number, contactId?: string) => {
  const { environment } = useEnvironmentContext();
  const { data, isError, isLoading, refetch } = useQuery({
    queryKey: [QueryKeys.CertificateInfo, level, contactId],
    queryFn:
      level && contactId
        ? () => CertificateService.fetchInfo(environment, level, contactId)
        : skipToken,
  });
  return { data, isInfoError: isError, isInfoLoading: isLoading, refetch };
};
