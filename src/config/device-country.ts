import { ENVIRONMENT, getDeviceCountry } from '@talkvane/platform';
import { queryOptions, useQuery } from '@tanstack/react-query';
import { atom, useAtomValue } from 'jotai';
import { environmentAtom } from './environment';
import { RemoteConfigValue, useRemoteConfig } from './remote-config';

/** The country that a tester plays; it counts in staging only. */
export const deviceCountryAtom = atom<string | null>(null);

/** The root asks for the country ahead, since every start waits for it. */
export const deviceCountryQuery = queryOptions({
  queryKey: ['device-country-code'],
  queryFn: getDeviceCountry,
  staleTime: Infinity,
});

export const useGetDeviceCountryCode = () => {
  const environment = useAtomValue(environmentAtom);
  const played = useAtomValue(deviceCountryAtom);
  const { data, isLoading, failureCount } = useQuery(deviceCountryQuery);
  const countryCode = (environment === ENVIRONMENT.STG && played) || data?.code;
  // Every start waits for the country, but not for a second try.
  return { countryCode, isLoadingCountryCode: isLoading && !failureCount };
};

/** The countries where the school doesn't offer its free access. */
export const useLFAExcludedCountries = () => {
  const environment = useAtomValue(environmentAtom);
  const { getRemoteValue } = useRemoteConfig();
  const { countryCode } = useGetDeviceCountryCode();
  const isProduction = environment === ENVIRONMENT.PROD;
  const { LFA_REMOTE_CONFIG, STG_LFA_REMOTE_CONFIG } = RemoteConfigValue;
  const published = getRemoteValue(isProduction ? LFA_REMOTE_CONFIG : STG_LFA_REMOTE_CONFIG);
  const excludedCountries = published?.excludedCountries ?? [];
  const isExcludedCountry = !!countryCode && excludedCountries.includes(countryCode.toLowerCase());
  return { excludedCountries, isExcludedCountry };
};
