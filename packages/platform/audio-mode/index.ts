import { setAudioModeAsync } from 'expo-audio';

/** Lessons are heard with the ring switch off, alone, from the loudspeaker, in the foreground. */
const lessons = {
  allowsRecording: false,
  interruptionMode: 'doNotMix',
  playsInSilentMode: true,
  shouldPlayInBackground: false,
  shouldRouteThroughEarpiece: false,
} as const;

export const setAudioMode = () => setAudioModeAsync(lessons);

/** An iPhone that may record plays more quietly, so it may only while somebody speaks. */
export const setRecordingMode = (isRecording: boolean) =>
  setAudioModeAsync({
    ...lessons,
    allowsRecording: isRecording,
    shouldPlayInBackground: isRecording,
  });
