import { askForMicrophone } from '../recorder/recorder';
import type { MicrophonePermission } from './contract';

export type { MicrophonePermission };

/** Not every browser tells; then asking again does no harm. */
const isBlocked = async () => {
  try {
    const { state } = await navigator.permissions.query({ name: 'microphone' });
    return state === 'denied';
  } catch {
    return false;
  }
};

/** For pages that record by themselves. */
export const requestMicrophone = async (): Promise<MicrophonePermission> => {
  try {
    if ((await askForMicrophone()) === 'granted') return 'granted';
  } catch {
    return 'unavailable';
  }
  return (await isBlocked()) ? 'blocked' : 'denied';
};
