import { DeviceEventEmitter } from 'react-native';
import type { LessonEvent } from '../state/events';

const CHANNEL = 'lessonEvent';

/** One channel for the whole app: who listens hears every player. */
export const logEvent = (event: LessonEvent) => {
  DeviceEventEmitter.emit(CHANNEL, event);
};

export const listenToEvent = (listener: (event: LessonEvent) => void) =>
  DeviceEventEmitter.addListener(CHANNEL, listener);
