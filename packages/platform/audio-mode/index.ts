import { setAudioModeAsync } from 'expo-audio';

/** Lessons are heard with the ring switch off, alone and from the loudspeaker. */
const audioModeNoRecording = {
  allowsRecording: false,
  interruptionMode: 'doNotMix',
  playsInSilentMode: true,
  shouldRouteThroughEarpiece: false,
} as const;
/** An iPhone that may record plays more quietly, so it may only while somebody speaks. */
const audioModeWithRecording = { ...audioModeNoRecording, allowsRecording: true } as const;

/** The tutor is heard on while the student looks something up in another app. */
let isHeardBehind = false;

export const setRecordingMode = (isRecording: boolean) =>
  setAudioModeAsync({
    ...(isRecording ? audioModeWithRecording : audioModeNoRecording),
    shouldPlayInBackground: isRecording || isHeardBehind,
  });

export const setAudioMode = ({ playsInBackground = false } = {}) => {
  isHeardBehind = playsInBackground;
  return setRecordingMode(false);
};
