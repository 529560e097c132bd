import { setAudioModeAsync } from 'expo-audio';

/** Lessons are heard with the ring switch off, alone, from the loudspeaker, in the foreground. */
const lessons = {
  allowsRecording: false,
  interruptionMode: 'doNotMix',
  playsInSilentMode: true,
  shouldPlayInBackground: false,
  shouldRouteThroughEarpiece: false,
} as const;

/** The tutor is heard on while the student looks something up in another app. */
let isHeardBehind = false;

/** An iPhone that may record plays more quietly, so it may only while somebody speaks. */
export const setRecordingMode = (isRecording: boolean) =>
  setAudioModeAsync({
    ...lessons,
    allowsRecording: isRecording,
    shouldPlayInBackground: isRecording || isHeardBehind,
  });

export const setAudioMode = ({ playsInBackground = false } = {}) => {
  isHeardBehind = playsInBackground;
  return setRecordingMode(false);
};
