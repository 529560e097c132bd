export { ConfigProvider, useAvailableLanguages, useConfigContext } from './ConfigProvider';
export { useGetDeviceCountryCode, useLFAExcludedCountries } from './device-country';
export { environmentAtom, usePersistEnvironment } from './environment';
export type { HostsConfig } from './hosts';
export {
  RemoteConfigProvider,
  RemoteConfigValue,
  useRemoteConfig,
  useRemoteConfigInit,
} from './remote-config';
export { useLFAToken } from './useLFAToken';
export { DevPanel, RepeatedTapFeedback } from './panel';
