import { askForMicrophone } from '../recorder/recorder';
import type { MicrophonePermission } from './contract';

export type { MicrophonePermission };

/** Whether the browser refuses for good. Some don't tell; then asking again does no harm. */
const isBlocked = async () => {
  try {
    const { state } = await navigator.permissions.query({ name: 'microphone' });
    return state === 'denied';
  } catch {
    return false;
  }
};

/** Asks for the microphone, for pages that record by themselves. */
export const requestMicrophone = async (): Promise<MicrophonePermission> => {
  try {
    if ((await askForMicrophone()) === 'granted') return 'granted';
  } catch {
    return 'unavailable';
  }
  return (await isBlocked()) ? 'blocked' : 'denied';
};
