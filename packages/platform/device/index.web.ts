import { askDeviceService } from './service';

export const getDeviceLocale = () => navigator.language;

export const getDeviceCountry = () => askDeviceService<{ code: string }>('/country');

/** A browser always runs the newest app. */
export const installedApp = { version: process.env.EXPO_PUBLIC_VERSION ?? '', build: '' };

/** Pages turn with their window. */
export const lockPhoneToPortrait = async () => {};
