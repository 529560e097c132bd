import { setAudioModeAsync } from 'expo-audio';

/** Plays lessons from the loudspeaker, even if the phone is muted, and interrupts other apps' sound. */
const audioModeNoRecording = {
  allowsRecording: false,
  interruptionMode: 'doNotMix',
  playsInSilentMode: true,
  shouldRouteThroughEarpiece: false,
} as const;
/** The mode for recording. iPhones play sounds more quietly in this mode, so it ends with the recording. */
const audioModeWithRecording = { ...audioModeNoRecording, allowsRecording: true } as const;

/** Whether sound, such as the chat tutor's voice, continues while the student uses another app. */
let continuesInBackground = false;

export const setRecordingMode = (isRecording: boolean) =>
  setAudioModeAsync({
    ...(isRecording ? audioModeWithRecording : audioModeNoRecording),
    shouldPlayInBackground: isRecording || continuesInBackground,
  });

export const setAudioMode = ({ playsInBackground = false } = {}) => {
  continuesInBackground = playsInBackground;
  return setRecordingMode(false);
};
