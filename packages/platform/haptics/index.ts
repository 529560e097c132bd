import { notificationAsync, NotificationFeedbackType } from 'expo-haptics';

export type Haptic = 'success' | 'error';

const kinds = {
  success: NotificationFeedbackType.Success,
  error: NotificationFeedbackType.Error,
};

/** Vibrates after an answer, on devices that can vibrate. */
export const playHaptic = (haptic: Haptic) => {
  notificationAsync(kinds[haptic]).catch(() => {});
};
