import { skipToken, useQuery } from '@tanstack/react-query';
import { QueryKeys, useEnvironmentContext } from '@talkvane/hooks';
import { asList, CertificateService, ProgressService } from '@talkvane/services';

export const useGetProgress = (personId?: number) => {
  const { environment } = useEnvironmentContext();
  return useQuery({
    queryKey: [QueryKeys.Progress, personId],
    queryFn: personId
      ? async () => {
          const progress = await ProgressService.getProgress(environment, personId);
          asList(progress.levels);
          return progress;
        }
      : skipToken,
  });
};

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
