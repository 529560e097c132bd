import { useCallback, useMemo } from 'react';
import { useLocationCountriesService } from '@talkvane/hooks';
import { useLFAFlowContext } from '../flow/LFAFlowProvider';

export const useLFACountries = () => {
  const { countryCode } = useLFAFlowContext();
  const { translatedData } = useLocationCountriesService();

  const getCountryByIsoCode = useCallback(
    (code: string) =>
      translatedData.find(({ isoCode }) => isoCode.toLowerCase() === code.toLowerCase()),
    [translatedData],
  );
  const countries = useMemo(
    () =>
      translatedData.map(({ countryName, isoCode }) => ({ title: countryName, value: isoCode })),
    [translatedData],
  );
  const countriesPhones = useMemo(
    () =>
      translatedData.map(({ phoneCode, countryName, isoCode }) => ({
        title: `+${phoneCode} (${countryName})`,
        value: isoCode,
      })),
    [translatedData],
  );
  return {
    countries,
    countriesPhones,
    defaultCountry: getCountryByIsoCode(countryCode) ?? translatedData.at(0),
    isLoadingCountries: !translatedData.length,
    getCountryByIsoCode,
  };
};
