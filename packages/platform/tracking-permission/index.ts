import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

/** Asks on iOS; elsewhere there is no such permission and the answer comes at once. */
export const requestTrackingPermission = () => requestTrackingPermissionsAsync();
