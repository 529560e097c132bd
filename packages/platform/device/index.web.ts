import { fetchFromDeviceService } from './service';

export const getDeviceLocale = () => navigator.language;

export const getDeviceCountry = () => fetchFromDeviceService<{ code: string }>('/country');

/** Browsers always run the app's newest version, so its number is set at build time. */
export const installedApp = { version: process.env.EXPO_PUBLIC_VERSION ?? '', build: '' };

/** No-op: pages rotate with their window. */
export const lockPhoneToPortrait = async () => {};
