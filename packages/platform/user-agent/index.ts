import * as Device from 'expo-device';
import { installedApp } from '../device';

/**
 * The app's user agent for the school's servers. It contains a brand, because retail centers use the app
 * under a brand of their own.
 */
export const getUserAgent = (centrosModeEnabled: boolean) =>
  [
    Device.osName,
    installedApp.version,
    installedApp.build,
    centrosModeEnabled ? 'Marvento' : 'Talkvane',
  ].join('-');
