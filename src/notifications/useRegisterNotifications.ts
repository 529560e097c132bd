import { useEffect, useEffectEvent, useState } from 'react';
import { log, watchPushToken } from '@talkvane/platform';
import { useLoginContext } from '../session';
import { usePushNotificationService } from './PushNotificationProvider';

/** Has the signed-in student's pushes sent to this device. */
export const useRegisterNotifications = () => {
  const { user } = useLoginContext();
  const { registerDevice } = usePushNotificationService();
  const [token, setToken] = useState<string | null>(null);
  const userId = user?.id;

  useEffect(() => (userId ? watchPushToken(setToken) : undefined), [userId]);

  const register = useEffectEvent(registerDevice);
  useEffect(() => {
    if (!token) return;
    register(token).catch((error) => log.error('Error registering device token', error));
  }, [token]);

  return { token };
};
