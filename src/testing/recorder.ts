/** Stands in for the phone's recorder, into which somebody has spoken for two seconds. */
export const microphone = { isHeard: true };

export const askForMicrophone = async () => 'granted';

export const openRecorder = () => ({
  start: async () => microphone.isHeard,
  status: () => ({ isRecording: true, durationMillis: 2000 }),
  stop: async () => 'file:///spoken.m4a',
  close: () => {},
});

export const forgetRecording = () => {};
