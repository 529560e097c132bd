import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState } from 'react-native';
import { trackDialog } from '../open-dialogs';

/** Waits until the app is active, because iPhones run the app's code before that. */
const untilActive = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const changes = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      changes.remove();
      resolve();
    });
  });

/**
 * Asks for the permission to track the student, which only iOS requires. iOS only shows its dialog while the
 * app is active. On Android, no dialog appears.
 */
export const requestTrackingPermission = async () => {
  await untilActive();
  return trackDialog(requestTrackingPermissionsAsync());
};
