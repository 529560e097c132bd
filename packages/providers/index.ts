export * from '@talkvane/hooks';
export { EnvironmentProvider, useEnvironmentContext } from './environment';
export { IFrameAppProviders, LocalizationProvider } from './localization';
