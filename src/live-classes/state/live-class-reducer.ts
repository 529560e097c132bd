import areEqual from 'fast-deep-equal';
import type { Dispatch } from 'react';
import {
  isSomeClassOnStatus,
  LiveClassesStatus,
  LiveClassStatusType,
  updateLiveClassesStatus,
  type LiveClass,
} from '../data/live-class';

export type LiveClassState = {
  status: LiveClassesStatus;
  /** What the countdown runs to, in the device's time; 0 for nothing. */
  beginTime: number;
  needsNewClasses: boolean;
  /** Whether the wanted classes include those after the current ones. */
  getNextClasses: boolean;
  /** The next list leaves a sign-up in question for which it has no word. */
  keepsQuestion: boolean;
  /** A student is signed in. */
  active: boolean;
  /** Null until the first list has come. */
  liveClasses: LiveClass[] | null;
};

export const initialLiveClassState: LiveClassState = {
  status: LiveClassesStatus.WAITING_FOR_CLASS,
  beginTime: 0,
  needsNewClasses: false,
  getNextClasses: false,
  keepsQuestion: false,
  active: false,
  liveClasses: null,
};

export enum LiveClassReducerActionType {
  ACTIVATE = 'ACTIVATE',
  DEACTIVATE = 'DEACTIVATE',
  UPDATE_CLASSES = 'UPDATE_CLASSES',
  UPDATE_LIVE_CLASS_STATUS = 'UPDATE_LIVE_CLASS_STATUS',
  UPDATE_STATUS = 'UPDATE_STATUS',
  NEEDS_NEW_CLASSES = 'NEEDS_NEW_CLASSES',
}

export type LiveClassAction =
  | { type: LiveClassReducerActionType.ACTIVATE | LiveClassReducerActionType.DEACTIVATE }
  | {
      type: LiveClassReducerActionType.UPDATE_CLASSES;
      liveClasses: LiveClass[];
      beginTime: number;
    }
  | {
      type: LiveClassReducerActionType.UPDATE_LIVE_CLASS_STATUS;
      id: number;
      status: LiveClassStatusType | null;
    }
  | { type: LiveClassReducerActionType.UPDATE_STATUS; status: LiveClassesStatus }
  | {
      type: LiveClassReducerActionType.NEEDS_NEW_CLASSES;
      getNextClasses: boolean;
      keepsQuestion?: boolean;
    };

type Send = Dispatch<LiveClassAction>;

/** Tells the reducer what happened. */
export class LiveClassReducer {
  static activate(dispatch: Send) {
    dispatch({ type: LiveClassReducerActionType.ACTIVATE });
  }
  static deactivate(dispatch: Send) {
    dispatch({ type: LiveClassReducerActionType.DEACTIVATE });
  }
  static needsNewClasses(dispatch: Send, getNextClasses: boolean, keepsQuestion?: boolean) {
    dispatch({ type: LiveClassReducerActionType.NEEDS_NEW_CLASSES, getNextClasses, keepsQuestion });
  }
  static updateClasses(dispatch: Send, liveClasses: LiveClass[], beginTime: number) {
    dispatch({ type: LiveClassReducerActionType.UPDATE_CLASSES, liveClasses, beginTime });
  }
  static updateGlobalStatus(dispatch: Send, status: LiveClassesStatus) {
    dispatch({ type: LiveClassReducerActionType.UPDATE_STATUS, status });
  }
  static updateLiveClassStatus(dispatch: Send, id: number, status: LiveClassStatusType | null) {
    dispatch({ type: LiveClassReducerActionType.UPDATE_LIVE_CLASS_STATUS, id, status });
  }
}

/** The class that the student is furthest with speaks for all. */
const statusOf = (liveClasses: LiveClass[] | null) => {
  const some = (status: LiveClassStatusType) => isSomeClassOnStatus(liveClasses, status);
  if (some(LiveClassStatusType.JOINED)) return LiveClassesStatus.JOINED;
  if (some(LiveClassStatusType.READY)) return LiveClassesStatus.CLASS_READY;
  if (some(LiveClassStatusType.SIGNED_UP)) return LiveClassesStatus.SIGNED_UP;
  return LiveClassesStatus.WAITING_FOR_CLASS;
};

/** So far apart are two answers about the same time at most. */
const SAME_TIME_MS = 60_000;

const withQuestion = (held: LiveClass[] | null, liveClasses: LiveClass[]) => {
  const { SIGNUP_CONFIRM } = LiveClassStatusType;
  const asked = held?.find(({ liveClassStatus }) => liveClassStatus === SIGNUP_CONFIRM);
  const isOpen = liveClasses.some(
    ({ id, liveClassStatus }) => id === asked?.id && !liveClassStatus,
  );
  return asked && isOpen
    ? updateLiveClassesStatus(liveClasses, asked.id, SIGNUP_CONFIRM)
    : liveClasses;
};

export const liveClassReducer = (
  state: LiveClassState,
  action: LiveClassAction,
): LiveClassState => {
  switch (action.type) {
    case LiveClassReducerActionType.ACTIVATE:
      return { ...state, needsNewClasses: true, active: true };
    case LiveClassReducerActionType.DEACTIVATE:
      return {
        ...state,
        active: false,
        beginTime: 0,
        liveClasses: null,
        status: LiveClassesStatus.WAITING_FOR_CLASS,
      };
    case LiveClassReducerActionType.NEEDS_NEW_CLASSES: {
      const { getNextClasses, keepsQuestion = state.keepsQuestion } = action;
      // The clock asks for the next classes every second.
      const isKnown =
        state.needsNewClasses &&
        state.getNextClasses === getNextClasses &&
        state.keepsQuestion === keepsQuestion;
      return isKnown ? state : { ...state, needsNewClasses: true, getNextClasses, keepsQuestion };
    }
    case LiveClassReducerActionType.UPDATE_STATUS:
      return { ...state, status: action.status };
    case LiveClassReducerActionType.UPDATE_CLASSES: {
      const status = statusOf(action.liveClasses);
      const keepsQuestion = state.keepsQuestion && status === LiveClassesStatus.WAITING_FOR_CLASS;
      const isSameTime = Math.abs(action.beginTime - state.beginTime) < SAME_TIME_MS;
      const liveClasses = keepsQuestion
        ? withQuestion(state.liveClasses, action.liveClasses)
        : action.liveClasses;
      return {
        ...state,
        // The school is asked every few seconds, and mostly has no news.
        liveClasses: areEqual(state.liveClasses, liveClasses) ? state.liveClasses : liveClasses,
        // Answers are late at times, never early.
        beginTime: isSameTime ? Math.min(action.beginTime, state.beginTime) : action.beginTime,
        status,
        needsNewClasses: false,
        keepsQuestion: false,
      };
    }
    case LiveClassReducerActionType.UPDATE_LIVE_CLASS_STATUS: {
      const liveClasses = updateLiveClassesStatus(state.liveClasses, action.id, action.status);
      return { ...state, liveClasses, status: statusOf(liveClasses) };
    }
  }
};

/** When the sign-up opens and closes, in seconds before the class begins. */
type SignupWindow = { signupStartWindowSeconds: number; signupEndWindowSeconds: number };

/** Rounded up: timers look a moment after each full second, which would be lost. */
export const secondsUntil = (time: number, now: number) =>
  Math.max(0, Math.ceil((time - now) / 1000));

/** What the countdowns show: the time to the opening of the sign-up, then to its close. */
export const shownSeconds = (
  secondsLeft: number,
  { signupStartWindowSeconds, signupEndWindowSeconds }: SignupWindow,
) =>
  secondsLeft > signupStartWindowSeconds
    ? secondsLeft - signupStartWindowSeconds
    : Math.max(0, secondsLeft - signupEndWindowSeconds);

/** What the clock brings: the sign-up opens, or its classes give way to the next ones. */
export const dueStep = (
  { active, status }: LiveClassState,
  secondsLeft: number,
  { signupStartWindowSeconds, signupEndWindowSeconds }: SignupWindow,
) => {
  if (!active || secondsLeft <= 0 || secondsLeft > signupStartWindowSeconds) return undefined;
  if (secondsLeft <= signupEndWindowSeconds) return 'next-classes';
  return status === LiveClassesStatus.WAITING_FOR_CLASS ? 'signup' : undefined;
};
