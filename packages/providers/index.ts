export * from '@talkvane/hooks';
export { IFrameAppProviders, LocalizationProvider } from './localization';
export * from './web-portals/account-recovery';
export * from './web-portals';
export * from './web-portals/teacher-feedback';
