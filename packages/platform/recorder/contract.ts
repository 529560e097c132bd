export type RecorderStatus = { isRecording: boolean; durationMillis: number };

/** Makes one recording of the student's voice. */
export type Recorder = {
  /**
   * Starts recording, and asks for the microphone if necessary. Resolves with false if the student refuses
   * it. Rejects if the device can't record.
   */
  start: () => Promise<boolean>;
  status: () => RecorderStatus;
  /** Ends the recording and resolves with its local URL, which is valid until `deleteRecording`. */
  stop: () => Promise<string>;
  /** Releases the microphone and discards an unfinished recording. */
  close: () => void;
};

/** `best` is for recordings that others will hear. */
export type OpenRecorder = (quality?: 'plain' | 'best') => Recorder;

export type RecordingPermission = 'granted' | 'denied' | 'undetermined';
