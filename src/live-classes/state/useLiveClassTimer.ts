import { useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState, type Dispatch } from 'react';
import { useOnAppResume } from '@talkvane/platform';
import { useConfigContext } from '../../config';
import { liveClassCountdownAtom } from './atoms';
import { isBooked, LiveClassesStatus } from '../data/live-class';
import {
  dueStep,
  LiveClassReducer,
  secondsUntil,
  shownSeconds,
  type LiveClassAction,
  type LiveClassState,
} from './live-class-reducer';

/** A longer delay means that the device slept. Timers in hidden pages are up to a minute late. */
const MAX_TIMER_DELAY_MS = 120_000;
/** Merges the two signs of a laptop that wakes up: the browser's event, and the jump of the clock. */
const RESUME_DEBOUNCE_MS = 5000;
/** The classes are refetched this long before the sign-up. Later, that would undo the student's steps. */
const REFETCH_LEAD_SECONDS = 30;

/** Seconds until `time`. Calls `onLeap` if the clock was changed or the device was asleep. */
export const useLiveClassCountdown = (time: number, onLeap: () => void) => {
  const [now, setNow] = useState(Date.now);
  const leap = useEffectEvent(onLeap);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const tick = (expected: number) => {
      const found = Date.now();
      setNow(found);
      if (Math.abs(found - expected) > MAX_TIMER_DELAY_MS) leap();
      const untilNext = 1000 - (found % 1000);
      if (found < time) timer = setTimeout(tick, untilNext, found + untilNext);
    };
    tick(Date.now());
    return () => clearTimeout(timer);
  }, [time]);
  return secondsUntil(time, now);
};

/** Opens the sign-up on time, and refetches the classes when it closes. */
export const useLiveClassTimer = (state: LiveClassState, dispatch: Dispatch<LiveClassAction>) => {
  const { liveclass } = useConfigContext().config;
  const setCountdown = useSetAtom(liveClassCountdownAtom);
  const { active, status, beginTime, getNextClasses, liveClasses } = state;

  const reloadedAt = useRef(0);
  /** Leaves out the next classes by default, because the countdown would skip an open sign-up. */
  const loadAgain = (withNext = false) => {
    if (!active || Math.abs(Date.now() - reloadedAt.current) < RESUME_DEBOUNCE_MS) return;
    reloadedAt.current = Date.now();
    LiveClassReducer.needsNewClasses(dispatch, withNext);
  };
  useOnAppResume(() => {
    if (Date.now() >= beginTime) loadAgain();
    // A booked class may have changed while the app was away. Without a booking, nothing is refetched,
    // because the student may be in the middle of a sign-up.
    else if (liveClasses?.some(isBooked)) loadAgain(getNextClasses);
  });
  const secondsLeft = useLiveClassCountdown(beginTime, loadAgain);

  useEffect(() => {
    setCountdown(shownSeconds(secondsLeft, liveclass));
  }, [secondsLeft, liveclass, setCountdown]);

  const refetchSeconds = liveclass.signupStartWindowSeconds + REFETCH_LEAD_SECONDS;
  const isFarOff = secondsLeft > refetchSeconds;
  const wasFarOff = useRef(isFarOff);
  const refetchBeforeSignup = useEffectEvent(() => {
    if (wasFarOff.current && !isFarOff) loadAgain();
    // Reads the clock, because `secondsLeft` is too high for a moment when the countdown restarts.
    wasFarOff.current = secondsUntil(beginTime, Date.now()) > refetchSeconds;
  });
  // Refetches shortly before the sign-up, because a class canceled since the last refetch would block it.
  useEffect(() => refetchBeforeSignup(), [isFarOff]);

  const due = dueStep(state, secondsLeft, liveclass);
  // Each update of a class resets the overall status, so an open sign-up is restored while rendering. In an
  // effect, it would seem to close for a moment, and all classes would render twice.
  if (due === 'signup') {
    LiveClassReducer.updateGlobalStatus(dispatch, LiveClassesStatus.SIGNUP_AVAILABLE);
  }
  useEffect(() => {
    if (due === 'next-classes') LiveClassReducer.needsNewClasses(dispatch, true);
  }, [due, secondsLeft, status, dispatch]);
};
