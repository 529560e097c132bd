import { useQuery } from '@tanstack/react-query';
import axios from 'axios';
import { useTranslation } from 'react-i18next';
import { useConfigContext } from '../../config';

type PopularCountry = { isoCode: string; phone?: { vtServicePhone?: string } };

const INTERNATIONAL = 'xx';

/** The countries with the most students. An entry named "International" comes first. */
export const useLocationPopularCountries = () => {
  const { t } = useTranslation();
  const { config } = useConfigContext();
  const { data, isLoading, isError } = useQuery({
    queryKey: ['locationPopularCountriesService'],
    queryFn: async () => {
      const { data: countries } = await axios.get<PopularCountry[] | ''>(
        `${config.locationServiceUrl}/popularCountries`,
      );
      const isInternational = ({ isoCode }: PopularCountry) => isoCode === INTERNATIONAL;
      return [...(countries || [])]
        .sort((a, b) => Number(isInternational(b)) - Number(isInternational(a)))
        .map((country) => ({ ...country, countryName: t(`country.${country.isoCode}`) }));
    },
  });
  return { data, isLoading, isError };
};
