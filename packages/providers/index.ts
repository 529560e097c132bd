export * from '@talkvane/hooks';
export { IFrameAppProviders, LocalizationProvider } from './localization';
