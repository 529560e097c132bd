import * as Device from 'expo-device';
import { installedApp } from '../device';

/** What the app calls itself towards the school. Retail centres run it under their own name. */
export const getUserAgent = (centrosModeEnabled: boolean) =>
  [
    Device.osName,
    installedApp.version,
    installedApp.build,
    centrosModeEnabled ? 'Marvento' : 'Talkvane',
  ].join('-');
