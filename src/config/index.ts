export { ConfigProvider, useAvailableLanguages, useConfigContext } from './ConfigProvider';
export {
  deviceCountryAtom,
  deviceCountryQuery,
  useGetDeviceCountryCode,
  useLFAExcludedCountries,
} from './device-country';
export { environmentAtom, usePersistEnvironment } from './environment';
export { hostsConfig, type HostsConfig } from './hosts';
export { deviceLanguage, getDeviceLanguageOrDefault, SUPPORTED_LANGUAGES } from './localization';
export {
  RemoteConfigProvider,
  RemoteConfigValue,
  useRemoteConfig,
  useRemoteConfigInit,
} from './remote-config';
export { useLFAToken } from './useLFAToken';
export { DevPanel, RepeatedTapFeedback } from './panel';
