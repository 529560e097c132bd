import { DeviceEventEmitter } from 'react-native';
import type { LessonEvent } from '../state/events';

const CHANNEL = 'lessonEvent';

/** All players share one channel, so that a listener gets the events of every player. */
export const logEvent = (event: LessonEvent) => {
  DeviceEventEmitter.emit(CHANNEL, event);
};

export const listenToEvent = (listener: (event: LessonEvent) => void) =>
  DeviceEventEmitter.addListener(CHANNEL, listener);
