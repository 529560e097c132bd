import { isMicrophoneBlocked, requestRecordingPermission } from '../recorder/recorder';

/** `blocked`: only the device's settings can change it. `unavailable`: there is no microphone. */
export type MicrophonePermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

/** Asks for the microphone, for a web view whose page records sound itself. Never rejects. */
export const requestWebViewMicrophone = async (
  options?: Parameters<typeof requestRecordingPermission>[0],
): Promise<MicrophonePermission> => {
  try {
    if ((await requestRecordingPermission(options)) === 'granted') return 'granted';
    return (await isMicrophoneBlocked()) ? 'blocked' : 'denied';
  } catch {
    return 'unavailable';
  }
};
