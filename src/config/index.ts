export { ConfigProvider, useConfigContext } from './ConfigProvider';
export { environmentAtom, usePersistEnvironment } from './environment';
export { hostsConfig, type HostsConfig } from './hosts';
export { deviceLanguage, getDeviceLanguageOrDefault, SUPPORTED_LANGUAGES } from './localization';
export {
  RemoteConfigProvider,
  RemoteConfigValue,
  useRemoteConfig,
  useRemoteConfigInit,
} from './remote-config';
