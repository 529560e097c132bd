import { useQuery } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { LocationService } from '@talkvane/services';
import { useEnvironmentContext } from './environment';
import { refetchUntilLoaded } from './refetch-until-loaded';

export const useLocationCountriesService = () => {
  const { environment } = useEnvironmentContext();
  const { t } = useTranslation();
  const fetchCountries = useCallback(
    async () => (await LocationService.getCountries(environment)) || [],
    [environment],
  );
  const { data, isError, isLoading, refetch } = useQuery({
    queryKey: ['locationCountriesService'],
    queryFn: fetchCountries,
    ...refetchUntilLoaded,
  });
  const translatedData = useMemo(
    () =>
      (data ?? [])
        // Leaves out the code "xx", which stands for all countries that aren't in the list.
        .filter(({ isoCode }) => isoCode !== 'xx')
        .map((country) => ({ ...country, countryName: t(`country.${country.isoCode}`) })),
    [data, t],
  );
  return { data, translatedData, isError, isLoading, refetch, fetchCountries };
};
