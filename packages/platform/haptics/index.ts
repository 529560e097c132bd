import { notificationAsync, NotificationFeedbackType } from 'expo-haptics';

export type Haptic = 'success' | 'error';

const kinds = {
  success: NotificationFeedbackType.Success,
  error: NotificationFeedbackType.Error,
};

/** What the hand feels after an answer. Devices without it stay still. */
export const playHaptic = (haptic: Haptic) => {
  notificationAsync(kinds[haptic]).catch(() => {});
};
