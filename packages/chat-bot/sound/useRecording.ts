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

type Timer = ReturnType<typeof setTimeout>;

export type Recording = { uri: string };

type Options = {
  /** When a recording ends by itself. */
  autoStopTimeoutMs?: number;
  onStop?: (recording: Recording, isDiscarded: boolean) => void;
};

/** Records the student's voice; one that is still running when its owner goes is lost. */
export const useRecording = ({ autoStopTimeoutMs, onStop }: Options) => {
  const setSound = useSetAtom(soundAtom);
  const recorder = useRef<Recorder>(undefined);
  /** Until the last recorder is closed, the next would lose its microphone. */
  const isEnding = useRef(false);
  const timers = useRef<{ report?: Timer; end?: Timer }>({});
  const [recordingStatus, setRecordingStatus] = useState<RecorderStatus>();
  const [hasErrorRecording, setHasErrorRecording] = useState(false);
  /** A refusal is told only to who wants to speak. */
  const [isPermissionDenied, setIsPermissionDenied] = useState(false);

  const fail = (error: unknown) => {
    setHasErrorRecording(true);
    log.error('error: ', error);
  };

  const letGo = () => {
    clearInterval(timers.current.report);
    clearTimeout(timers.current.end);
    const ended = recorder.current;
    recorder.current = undefined;
    return ended;
  };

  const actions = useSteadyActions({
    startRecording: async () => {
      // Held from the first press on, so that a second one finds it busy.
      if (recorder.current || isEnding.current) return;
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
        setHasErrorRecording(false);
        setRecordingStatus(opened.status());
        timers.current.report = setInterval(() => {
          const status = opened.status();
          setRecordingStatus(status);
          // The microphone was unplugged, or the phone took it for a call.
          if (!status.isRecording) {
            letGo()?.close();
            setHasErrorRecording(true);
          }
        }, REPORT_EVERY_MS);
        if (autoStopTimeoutMs) {
          timers.current.end = setTimeout(() => actions.stopRecording(), autoStopTimeoutMs);
        }
        return opened;
      } catch (error) {
        if (recorder.current === opened) letGo();
        fail(error);
      }
    },
    stopRecording: async (isDiscarded = false) => {
      const status = recorder.current?.status();
      if (!status?.isRecording) {
        setHasErrorRecording(true);
        return;
      }
      const ended = letGo();
      isEnding.current = true;
      setRecordingStatus(isDiscarded ? undefined : { ...status, isRecording: false });
      try {
        const recording = { uri: await ended!.stop() };
        setHasErrorRecording(false);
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
    askForMicrophone().catch((error) => log.error('error: ', error));
    const running = timers.current;
    return () => {
      clearInterval(running.report);
      clearTimeout(running.end);
      recorder.current?.close();
      recorder.current = undefined;
    };
  }, []);

  return {
    ...actions,
    recordingStatus,
    hasErrorRecording,
    isRecording: !!recordingStatus?.isRecording,
    isPermissionDenied,
  };
};
