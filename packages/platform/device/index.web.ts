import { fetchFromDeviceService } from './service';

export const getDeviceLocale = () => navigator.language;

export const getDeviceCountry = () => fetchFromDeviceService<{ code: string }>('/country');

/** The version is set at build time, because browsers have no installed app whose version could be read. */
export const installedApp = { version: process.env.EXPO_PUBLIC_VERSION ?? '', build: '' };

/** No-op: pages rotate with their window. */
export const lockPhoneToPortrait = async () => {};
