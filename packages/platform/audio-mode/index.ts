import { setAudioModeAsync } from 'expo-audio';

/** Lessons are heard with the ring switch off, alone, from the loudspeaker, in the foreground. */
export const setAudioMode = () =>
  setAudioModeAsync({
    allowsRecording: false,
    interruptionMode: 'doNotMix',
    playsInSilentMode: true,
    shouldPlayInBackground: false,
    shouldRouteThroughEarpiece: false,
  });
