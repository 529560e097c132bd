export * from '@talkvane/hooks';
export { IFrameAppProviders, LocalizationProvider } from './localization';
export * from './account-recovery';
export * from './portal';
export * from './teacher-feedback';
