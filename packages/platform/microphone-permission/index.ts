import { askForMicrophone, isMicrophoneBlocked } from '../recorder/recorder';

/** `blocked`: only the device's settings can change it. `unavailable`: there is no microphone. */
export type MicrophonePermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

/** Asks for the microphone on behalf of web pages that record sound themselves. */
export const requestMicrophone = async (
  options?: Parameters<typeof askForMicrophone>[0],
): Promise<MicrophonePermission> => {
  try {
    if ((await askForMicrophone(options)) === 'granted') return 'granted';
    return (await isMicrophoneBlocked()) ? 'blocked' : 'denied';
  } catch {
    return 'unavailable';
  }
};
