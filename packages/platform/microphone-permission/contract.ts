/** `blocked`: only the device's settings can change it. `unavailable`: there is no microphone. */
export type MicrophonePermission = 'granted' | 'denied' | 'blocked' | 'unavailable';
