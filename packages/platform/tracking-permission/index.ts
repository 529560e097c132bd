import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState } from 'react-native';
import { coverApp } from '../cover';

/** An iPhone still brings the app to the front while its code starts. */
const untilInFront = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const changes = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      changes.remove();
      resolve();
    });
  });

/**
 * Asks on iOS, which shows the question only above an app in front, and else takes it for unanswered.
 * Elsewhere there is no such permission and the answer comes at once.
 */
export const requestTrackingPermission = async () => {
  await untilInFront();
  return coverApp(requestTrackingPermissionsAsync());
};
