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

/** Maximum delay of a timer if the device is awake: in hidden pages, timers are up to a minute late. */
const MAX_TIMER_DELAY_MS = 120_000;
/** Prevents a second refetch when a laptop wakes up, which the browser and the clock both report. */
const RESUME_DEBOUNCE_MS = 5000;
/** Time between the last refetch and the sign-up. A later refetch would undo the student's steps. */
const REFETCH_LEAD_SECONDS = 30;

/** Seconds until `time`. Calls `onClockJump` if the clock was changed or the device was asleep. */
export const useLiveClassCountdown = (time: number, onClockJump: () => void) => {
  const [now, setNow] = useState(Date.now);
  const handleClockJump = useEffectEvent(onClockJump);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const tick = (expected: number) => {
      const current = Date.now();
      setNow(current);
      if (Math.abs(current - expected) > MAX_TIMER_DELAY_MS) handleClockJump();
      const untilNext = 1000 - (current % 1000);
      if (current < time) timer = setTimeout(tick, untilNext, current + untilNext);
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

  const refetchedAt = useRef(0);
  /** Leaves out the next classes by default, because their countdown would replace an open sign-up. */
  const refetch = (withNext = false) => {
    if (!active || Math.abs(Date.now() - refetchedAt.current) < RESUME_DEBOUNCE_MS) return;
    refetchedAt.current = Date.now();
    LiveClassReducer.needsNewClasses(dispatch, withNext);
  };
  useOnAppResume(() => {
    if (Date.now() >= beginTime) refetch();
    // A booked class may have changed while the app was away. Without a booking, nothing is refetched,
    // because the student may be in the middle of a sign-up.
    else if (liveClasses?.some(isBooked)) refetch(getNextClasses);
  });
  const secondsLeft = useLiveClassCountdown(beginTime, refetch);

  useEffect(() => {
    setCountdown(shownSeconds(secondsLeft, liveclass));
  }, [secondsLeft, liveclass, setCountdown]);

  const refetchSeconds = liveclass.signupStartWindowSeconds + REFETCH_LEAD_SECONDS;
  const isBeforeRefetch = secondsLeft > refetchSeconds;
  const wasBeforeRefetch = useRef(isBeforeRefetch);
  const refetchBeforeSignup = useEffectEvent(() => {
    if (wasBeforeRefetch.current && !isBeforeRefetch) refetch();
    // Reads the clock, because `secondsLeft` is too high for a moment when the countdown restarts.
    wasBeforeRefetch.current = secondsUntil(beginTime, Date.now()) > refetchSeconds;
  });
  // Refetches shortly before the sign-up, because a class canceled since the last refetch would block it.
  useEffect(() => refetchBeforeSignup(), [isBeforeRefetch]);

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
