import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { AgeRangeService } from '@talkvane/services';
import { useEnvironmentContext } from './environment';
import { QueryKeys } from './query-keys';
import { refetchUntilLoaded } from './refetch-until-loaded';

export const useAgeRange = () => {
  const { environment } = useEnvironmentContext();
  const { t } = useTranslation();
  const { data, isLoading } = useQuery({
    queryKey: [QueryKeys.AgeRange],
    queryFn: () => AgeRangeService.getAgeRange(environment),
    ...refetchUntilLoaded,
  });
  const translatedAgeRangeData = useMemo(
    () =>
      (data ?? []).map((entry) => ({
        ...entry,
        ageRange: entry.ageRange.replace(/years.*/s, () => t('years')),
      })),
    [data, t],
  );
  return { ageRangeData: data, isLoadingAgeRangeData: isLoading, translatedAgeRangeData };
};
