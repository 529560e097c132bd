import { setAudioModeAsync } from 'expo-audio';

/** Plays lessons from the loudspeaker, even if the phone is muted, and interrupts other apps' sound. */
const audioModeNoRecording = {
  allowsRecording: false,
  interruptionMode: 'doNotMix',
  playsInSilentMode: true,
  shouldRouteThroughEarpiece: false,
} as const;
/** Only used while recording, because iPhones play sounds more quietly in this mode. */
const audioModeWithRecording = { ...audioModeNoRecording, allowsRecording: true } as const;

/** Whether sound continues in the background, as the chat bot's does while the student uses another app. */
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
