import { getRecordingPermissionsAsync } from 'expo-audio';
import { askForMicrophone } from '../recorder/recorder';
import type { MicrophonePermission } from './contract';

export type { MicrophonePermission };

/** Asks for the microphone, for pages that record by themselves. */
export const requestMicrophone = async (): Promise<MicrophonePermission> => {
  try {
    if ((await askForMicrophone()) === 'granted') return 'granted';
    return (await getRecordingPermissionsAsync()).canAskAgain ? 'denied' : 'blocked';
  } catch {
    return 'unavailable';
  }
};
