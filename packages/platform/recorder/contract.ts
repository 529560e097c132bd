export type RecorderStatus = { isRecording: boolean; durationMillis: number };

/** Records the student's voice, once. */
export type Recorder = {
  /**
   * Starts, and asks for the microphone where that is still possible. False: the student doesn't give it.
   * Fails when the device can't record.
   */
  start: () => Promise<boolean>;
  status: () => RecorderStatus;
  /** Ends the recording and gives its local address, which lasts until `forgetRecording`. */
  stop: () => Promise<string>;
  /** Lets go of the microphone; what is still being recorded is lost. */
  close: () => void;
};

/** `best` is for recordings that others will hear. */
export type OpenRecorder = (quality?: 'plain' | 'best') => Recorder;

export type MicrophoneAccess = 'granted' | 'denied' | 'undetermined';
