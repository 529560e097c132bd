import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';
import { motion } from './scales';

const still: typeof motion = { press: 0, change: 0, enter: 0 };

let isReduced = false;
let isFollowed = false;
const listeners = new Set<() => void>();

const learn = (answer: boolean) => {
  isReduced = answer;
  listeners.forEach((listener) => listener());
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  if (!isFollowed) {
    isFollowed = true;
    AccessibilityInfo.isReduceMotionEnabled()?.then(learn, () => undefined);
    AccessibilityInfo.addEventListener('reduceMotionChanged', learn);
  }
  return () => void listeners.delete(listener);
};

/** Whether the device asks for less motion. */
export const useIsStill = () =>
  useSyncExternalStore(
    subscribe,
    () => isReduced,
    () => false,
  );

/** How long things move; not at all where the device asks for less motion. */
export const useMotion = () => (useIsStill() ? still : motion);
