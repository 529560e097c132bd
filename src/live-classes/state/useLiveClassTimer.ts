import { useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState, type Dispatch } from 'react';
import { useOnAppResume } from '@talkvane/platform';
import { useConfigContext } from '../../config';
import { liveClassCountdownAtom } from './cells';
import { isBooked, LiveClassesStatus } from '../data/live-class';
import {
  dueStep,
  LiveClassReducer,
  secondsUntil,
  shownSeconds,
  type LiveClassAction,
  type LiveClassState,
} from './live-class-reducer';

/** Browsers let hidden pages look at the clock once a minute. */
const LONGEST_PAUSE_MS = 120_000;
/** A laptop that wakes is told of by its browser, and then by the clock. */
const SAME_RETURN_MS = 5000;
/** So long before the sign-up opens its classes are loaded: later that would undo a student's steps. */
const FRESH_SECONDS = 30;

/**
 * Whole seconds to a time, read off the clock at each of its seconds. `onLeap` is called when the
 * clock was set, or the device slept.
 */
export const useLiveClassCountdown = (time: number, onLeap: () => void) => {
  const [now, setNow] = useState(Date.now);
  const leap = useEffectEvent(onLeap);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const look = (expected: number) => {
      const found = Date.now();
      setNow(found);
      if (Math.abs(found - expected) > LONGEST_PAUSE_MS) leap();
      const untilNext = 1000 - (found % 1000);
      if (found < time) timer = setTimeout(look, untilNext, found + untilNext);
    };
    look(Date.now());
    return () => clearTimeout(timer);
  }, [time]);
  return secondsUntil(time, now);
};

/** Opens the sign-up in time, and has the classes loaded again when it closes. */
export const useLiveClassTimer = (state: LiveClassState, dispatch: Dispatch<LiveClassAction>) => {
  const { liveclass } = useConfigContext().config;
  const setCountdown = useSetAtom(liveClassCountdownAtom);
  const { active, status, beginTime, getNextClasses, liveClasses } = state;

  const wantedAt = useRef(0);
  /** With the next classes the countdown would run past a sign-up that is open. */
  const loadAgain = (withNext = false) => {
    if (!active || Math.abs(Date.now() - wantedAt.current) < SAME_RETURN_MS) return;
    wantedAt.current = Date.now();
    LiveClassReducer.needsNewClasses(dispatch, withNext);
  };
  useOnAppResume(() => {
    if (Date.now() >= beginTime) loadAgain();
    // Meanwhile a class can have got its teacher or another room, or have been called off. Whoever has none may
    // still be in the middle of a sign-up.
    else if (liveClasses?.some(isBooked)) loadAgain(getNextClasses);
  });
  const secondsLeft = useLiveClassCountdown(beginTime, loadAgain);

  useEffect(() => {
    setCountdown(shownSeconds(secondsLeft, liveclass));
  }, [secondsLeft, liveclass, setCountdown]);

  const freshSeconds = liveclass.signupStartWindowSeconds + FRESH_SECONDS;
  const isFarOff = secondsLeft > freshSeconds;
  const wasFarOff = useRef(isFarOff);
  const freshen = useEffectEvent(() => {
    if (wasFarOff.current && !isFarOff) loadAgain();
    // By the clock: a countdown that had ended begins with the time at which it stood.
    wasFarOff.current = secondsUntil(beginTime, Date.now()) > freshSeconds;
  });
  // The list is as old as the last sign-up, and a class that was called off would keep this one shut.
  useEffect(() => freshen(), [isFarOff]);

  const due = dueStep(state, secondsLeft, liveclass);
  // At once: a class that asks for confirmation makes the rest wait, an open sign-up would seem to
  // close for a moment, and all classes would be drawn twice.
  if (due === 'signup') {
    LiveClassReducer.updateGlobalStatus(dispatch, LiveClassesStatus.SIGNUP_AVAILABLE);
  }
  useEffect(() => {
    if (due === 'next-classes') LiveClassReducer.needsNewClasses(dispatch, true);
  }, [due, secondsLeft, status, dispatch]);
};
