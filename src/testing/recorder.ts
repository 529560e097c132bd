/** A fake of the module that records sound on phones. Each recording lasts two seconds. */
export const microphone = { isAllowed: true };

export const requestRecordingPermission = async () => 'granted';

export const openRecorder = () => ({
  start: async () => microphone.isAllowed,
  status: () => ({ isRecording: true, durationMillis: 2000 }),
  stop: async () => 'file:///spoken.m4a',
  close: () => {},
});

export const deleteRecording = () => {};
