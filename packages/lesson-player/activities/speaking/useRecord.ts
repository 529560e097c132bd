import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIsScreenFocused } from '@talkvane/components';
import { deleteRecording, log, openRecorder, type Recorder } from '@talkvane/platform';
import { useSound } from '../../sound';

const POLL_INTERVAL_MS = 500;

type Phase = 'idle' | 'starting' | 'recording' | 'stopping';

/** Records one clip of the student's voice and plays it back. The clip never leaves the device. */
export const useRecord = () => {
  const recorder = useRef<Recorder>(undefined);
  /** A ref, not state, so that a second press before the next render finds the recorder busy. */
  const phase = useRef<Phase>('idle');
  const [isRecording, setIsRecording] = useState(false);
  const [recorded, setRecorded] = useState(false);
  const [isPermissionDenied, setPermissionDenied] = useState(false);
  /** Recording failed although the permission was granted: another app may be using the microphone. */
  const [hasFailed, setFailed] = useState(false);
  const [clip, setClip] = useState<string>();
  const sound = useSound({ url: clip });

  const changePhase = (next: Phase) => {
    phase.current = next;
    setIsRecording(next === 'recording');
  };

  const record = async () => {
    if (phase.current !== 'idle') return;
    changePhase('starting');
    setClip(undefined);
    setFailed(false);
    const opened = openRecorder();
    recorder.current = opened;
    try {
      const isAllowed = await opened.start();
      // Stops here if the student has left the activity while the microphone was starting.
      if (recorder.current !== opened) return;
      setPermissionDenied(!isAllowed);
      changePhase(isAllowed ? 'recording' : 'idle');
    } catch (error) {
      log.error('error while recording:', error);
      setPermissionDenied(false);
      setFailed(true);
      changePhase('idle');
    }
  };

  const stop = async () => {
    const opened = recorder.current;
    if (!opened || phase.current !== 'recording') return;
    phase.current = 'stopping';
    try {
      const uri = await opened.stop();
      if (recorder.current !== opened) return deleteRecording(uri);
      setClip(uri);
      setRecorded(true);
    } catch (error) {
      log.error('error: ', error);
      setFailed(true);
    }
    changePhase('idle');
  };

  const play = () => {
    sound.setProgress(0);
    sound.listen();
  };

  // Ends the recording when the microphone is unplugged or taken by a call. The student can still play it.
  const stopIfMicrophoneIsLost = useEffectEvent(() => {
    if (!recorder.current?.status().isRecording) void stop();
  });
  useEffect(() => {
    if (!isRecording) return;
    const interval = setInterval(stopIfMicrophoneIsLost, POLL_INTERVAL_MS);
    return () => clearInterval(interval);
  }, [isRecording]);

  const { stop: stopPlayback } = sound;
  useEffect(() => {
    if (!recorded) stopPlayback();
  }, [recorded, stopPlayback]);
  useEffect(() => {
    if (clip) return () => deleteRecording(clip);
  }, [clip]);
  const closeRecorder = useCallback(() => {
    recorder.current?.close();
    recorder.current = undefined;
    phase.current = 'idle';
    setIsRecording(false);
  }, []);
  const isFocused = useIsScreenFocused();
  useEffect(() => {
    if (isFocused) return closeRecorder;
  }, [isFocused, closeRecorder]);

  return {
    record,
    stop,
    play,
    isRecording,
    recorded,
    setRecorded,
    isPermissionDenied,
    hasFailed,
  };
};
