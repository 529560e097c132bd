import { Platform } from 'react-native';
import { installedApp } from '../device';

/** What the app calls itself towards the school. Retail centres run it under their own name. */
export const getUserAgent = (centrosModeEnabled: boolean) =>
  [
    Platform.OS,
    installedApp.version,
    installedApp.build,
    centrosModeEnabled ? 'Marvento' : 'Talkvane',
  ].join('-');
