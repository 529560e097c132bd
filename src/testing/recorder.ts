/** Replaces the module that records sound on phones. Its recordings last two seconds. */
export const microphone = { isHeard: true };

export const askForMicrophone = async () => 'granted';

export const openRecorder = () => ({
  start: async () => microphone.isHeard,
  status: () => ({ isRecording: true, durationMillis: 2000 }),
  stop: async () => 'file:///spoken.m4a',
  close: () => {},
});

export const deleteRecording = () => {};
