import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIsInFront } from '@talkvane/components';
import { forgetRecording, log, openRecorder, type Recorder } from '@talkvane/platform';
import { useSound } from '../../sound';

const LOOK_MS = 500;

type Phase = 'idle' | 'starting' | 'recording' | 'stopping';

/** Records one clip of the student's voice and plays it back. It never leaves the device. */
export const useRecord = () => {
  const recorder = useRef<Recorder>(undefined);
  /** Ahead of what is drawn, so that a second press finds the recorder busy. */
  const phase = useRef<Phase>('idle');
  const [isRecording, setIsRecording] = useState(false);
  const [recorded, setRecorded] = useState(false);
  const [isPermissionDenied, setPermissionDenied] = useState(false);
  /** Recording failed without a refusal: another program may hold the microphone. */
  const [hasFailed, setFailed] = useState(false);
  const [clip, setClip] = useState<string>();
  const sound = useSound({ url: clip });

  const enter = (next: Phase) => {
    phase.current = next;
    setIsRecording(next === 'recording');
  };

  const record = async () => {
    if (phase.current !== 'idle') return;
    enter('starting');
    setClip(undefined);
    setFailed(false);
    const opened = openRecorder();
    recorder.current = opened;
    try {
      const isAllowed = await opened.start();
      // The activity has closed meanwhile.
      if (recorder.current !== opened) return;
      setPermissionDenied(!isAllowed);
      enter(isAllowed ? 'recording' : 'idle');
    } catch (error) {
      log.error('error while recording:', error);
      setPermissionDenied(false);
      setFailed(true);
      enter('idle');
    }
  };

  const stop = async () => {
    const opened = recorder.current;
    if (!opened || phase.current !== 'recording') return;
    phase.current = 'stopping';
    try {
      const address = await opened.stop();
      if (recorder.current !== opened) return forgetRecording(address);
      setClip(address);
      setRecorded(true);
    } catch (error) {
      log.error('error: ', error);
      setFailed(true);
    }
    enter('idle');
  };

  const play = () => {
    sound.setProgress(0);
    sound.listen();
  };

  // Somebody pulled its plug, or a call took it: what was said until then is kept.
  const stopWithMicrophone = useEffectEvent(() => {
    if (!recorder.current?.status().isRecording) void stop();
  });
  useEffect(() => {
    if (!isRecording) return;
    const look = setInterval(stopWithMicrophone, LOOK_MS);
    return () => clearInterval(look);
  }, [isRecording]);

  const { stop: silence } = sound;
  useEffect(() => {
    if (!recorded) silence();
  }, [recorded, silence]);
  useEffect(() => {
    if (clip) return () => forgetRecording(clip);
  }, [clip]);
  const drop = useCallback(() => {
    recorder.current?.close();
    recorder.current = undefined;
    phase.current = 'idle';
    setIsRecording(false);
  }, []);
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront) return drop;
  }, [isInFront, drop]);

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
