import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState } from 'react-native';
import { trackDialog } from '../open-dialogs';

/** Waits until the app is active, because on iPhones its code starts before that. */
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
 * Asks for the permission to track students, which only iOS has. iOS only shows the dialog over an active
 * app, and otherwise treats it as unanswered. Elsewhere this resolves at once.
 */
export const requestTrackingPermission = async () => {
  await untilActive();
  return trackDialog(requestTrackingPermissionsAsync());
};
