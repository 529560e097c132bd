import { useSetAtom } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { soundAtom } from '@talkvane/atoms';
import {
  askForMicrophone,
  forgetRecording,
  log,
  openRecorder,
  type Recorder,
  type RecorderStatus,
} from '@talkvane/platform';
import { useSteadyActions } from '@talkvane/utils';

const REPORT_EVERY_MS = 1000;

export type Recording = { uri: string };

type Options = {
  /** How much is recorded before it ends by itself. */
  autoStopTimeoutMs?: number;
  onStop?: (recording: Recording, isDiscarded: boolean) => void;
};

/** Records the student's voice; one that is still running when its owner goes is lost. */
export const useRecording = ({ autoStopTimeoutMs, onStop }: Options) => {
  const setSound = useSetAtom(soundAtom);
  const recorder = useRef<Recorder>(undefined);
  /** Until the last recorder is closed, the next would lose its microphone. */
  const isEnding = useRef(false);
  const report = useRef<ReturnType<typeof setInterval>>(undefined);
  const [recordingStatus, setRecordingStatus] = useState<RecorderStatus>();
  /**
   * Somebody unplugged the microphone, or the phone took it for a call or another app; phones go on by
   * themselves after that. What was said until then stays, to be sent or not.
   */
  const [isInterrupted, setInterrupted] = useState(false);
  const [hasErrorRecording, setHasErrorRecording] = useState(false);
  /** A refusal is told only to who wants to speak. */
  const [isPermissionDenied, setIsPermissionDenied] = useState(false);

  const fail = (error: unknown) => {
    setHasErrorRecording(true);
    log.error('error: ', error);
  };

  const letGo = () => {
    clearInterval(report.current);
    const ended = recorder.current;
    recorder.current = undefined;
    return ended;
  };

  const actions = useSteadyActions({
    startRecording: async () => {
      // Held from the first press on, so that a second one finds it busy.
      if (recorder.current || isEnding.current) return;
      setHasErrorRecording(false);
      // Players fall silent for a recorder as they do for each other.
      setSound('recorder');
      const opened = openRecorder('best');
      recorder.current = opened;
      try {
        const isAllowed = await opened.start();
        if (recorder.current !== opened) return;
        setIsPermissionDenied(!isAllowed);
        if (!isAllowed) {
          recorder.current = undefined;
          return;
        }
        // For what was pressed while the microphone opened.
        setSound('recorder');
        setInterrupted(false);
        setRecordingStatus(opened.status());
        report.current = setInterval(() => {
          const status = opened.status();
          setInterrupted(!status.isRecording);
          if (!status.isRecording) return;
          setRecordingStatus(status);
          if (autoStopTimeoutMs && status.durationMillis >= autoStopTimeoutMs) {
            actions.stopRecording();
          }
        }, REPORT_EVERY_MS);
        return opened;
      } catch (error) {
        if (recorder.current === opened) letGo();
        fail(error);
      }
    },
    stopRecording: async (isDiscarded = false) => {
      if (!recordingStatus?.isRecording) return;
      const ended = letGo();
      if (!ended) return;
      isEnding.current = true;
      setRecordingStatus(isDiscarded ? undefined : { ...recordingStatus, isRecording: false });
      try {
        const recording = { uri: await ended.stop() };
        onStop?.(recording, isDiscarded);
        if (isDiscarded) forgetRecording(recording.uri);
        return recording;
      } catch (error) {
        fail(error);
      } finally {
        isEnding.current = false;
      }
    },
    /** Also ends a recording that is about to begin. */
    dropRecording: () => {
      letGo()?.close();
      setRecordingStatus(undefined);
    },
  });

  useEffect(() => {
    askForMicrophone({ isWanted: false }).catch((error) => log.error('error: ', error));
    return actions.dropRecording;
  }, [actions]);

  return {
    ...actions,
    recordingStatus,
    hasErrorRecording,
    isInterrupted,
    isRecording: !!recordingStatus?.isRecording,
    isPermissionDenied,
  };
};
