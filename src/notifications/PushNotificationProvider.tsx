import axios from 'axios';
import constate from 'constate';
import { Platform } from 'react-native';
import { useConfigContext } from '../config';
import { useLoginContext } from '../session';

const deviceTypes: Record<string, string | undefined> = { ios: 'IOS', android: 'ANDROID' };

type RegisterDevice = (token: string) => Promise<unknown>;

const usePushService = ({ registerDevice }: { registerDevice?: RegisterDevice }) => {
  const { config } = useConfigContext();
  const { user } = useLoginContext();
  const registerWithSchool: RegisterDevice = async (token) => {
    const deviceType = deviceTypes[Platform.OS] ?? 'UNDEFINED';
    const { data } = await axios.post(
      `${config.notificationServiceUrl}/notifications/push/devices`,
      {
        personId: user?.id,
        token,
        deviceType,
        deviceName: `${user?.id}_${deviceType}_${Date.now()}`,
      },
    );
    return data;
  };
  return { registerDevice: registerDevice ?? registerWithSchool };
};

/** Provides the function that registers a device for a student's push notifications. */
export const [PushNotificationProvider, usePushNotificationService] = constate(usePushService);
