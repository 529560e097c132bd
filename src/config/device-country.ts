import { ENVIRONMENT, getDeviceCountry } from '@talkvane/platform';
import { queryOptions, useQuery } from '@tanstack/react-query';
import { atom, useAtomValue } from 'jotai';
import { environmentAtom } from './environment';
import { RemoteConfigValue, useRemoteConfig } from './remote-config';

/** The country that a tester has chosen in the developer panel. Used in staging only. */
export const deviceCountryAtom = atom<string | null>(null);

/** The country of the device. Prefetched, because every app start waits for it. */
export const deviceCountryQuery = queryOptions({
  queryKey: ['device-country-code'],
  queryFn: getDeviceCountry,
  staleTime: Infinity,
});

export const useGetDeviceCountryCode = () => {
  const environment = useAtomValue(environmentAtom);
  const testerCountry = useAtomValue(deviceCountryAtom);
  const { data, isLoading, failureCount } = useQuery(deviceCountryQuery);
  const countryCode = (environment === ENVIRONMENT.STG && testerCountry) || data?.code;
  // An app start waits for the first request only, not for retries.
  return { countryCode, isLoadingCountryCode: isLoading && !failureCount };
};

/** The countries without free access, and whether the student is in one of them. */
export const useLFAExcludedCountries = () => {
  const environment = useAtomValue(environmentAtom);
  const { getRemoteValue } = useRemoteConfig();
  const { countryCode } = useGetDeviceCountryCode();
  const isProduction = environment === ENVIRONMENT.PROD;
  const { LFA_REMOTE_CONFIG, STG_LFA_REMOTE_CONFIG } = RemoteConfigValue;
  const remoteConfig = getRemoteValue(isProduction ? LFA_REMOTE_CONFIG : STG_LFA_REMOTE_CONFIG);
  const excludedCountries = remoteConfig?.excludedCountries ?? [];
  const isExcludedCountry = !!countryCode && excludedCountries.includes(countryCode.toLowerCase());
  return { excludedCountries, isExcludedCountry };
};
