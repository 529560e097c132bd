import { useEffect, useReducer } from 'react';
import { useOnAppResume } from '@talkvane/platform';
import { countdownAfter, CountdownType, initialState, ptCountdownReducer } from './countdown';
import { usePlatformTourApi } from './usePlatformTourApi';

/** So often the school is asked while it has no tour to count down to. */
const PAUSE_MS = 60_000;

/** The next tour with its countdown, second by second. */
export const usePlatformTour = () => {
  const {
    nextPlatformTour,
    updatedAt,
    isLoadingNextPlatformTour,
    nextPlatformTourError,
    fetchNextTour,
  } = usePlatformTourApi();
  const [{ countdown, countdownType }, dispatch] = useReducer(ptCountdownReducer, initialState);

  // Timers rest while the app does.
  useOnAppResume(() => dispatch({ type: 'RESET' }));

  useEffect(() => {
    if (nextPlatformTour) dispatch(countdownAfter(nextPlatformTour, Date.now() - updatedAt));
  }, [nextPlatformTour, updatedAt, nextPlatformTourError]);

  const isRunning =
    countdownType === CountdownType.COUNTDOWN_TIME || countdownType === CountdownType.SETUP_TIME;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => dispatch({ type: 'TICK' }), 1000);
    return () => clearInterval(timer);
  }, [isRunning, updatedAt]);

  const hasRunOut = isRunning && (countdown ?? 0) <= 0;
  useEffect(() => {
    if (hasRunOut) dispatch({ type: 'RESET' });
  }, [hasRunOut]);

  useEffect(() => {
    if (isRunning) return;
    if (countdownType === CountdownType.INITIAL_STATE) fetchNextTour();
    const timer = setInterval(fetchNextTour, PAUSE_MS);
    return () => clearInterval(timer);
  }, [isRunning, countdownType, fetchNextTour]);

  return {
    meetingLink: nextPlatformTour?.meetingLink,
    isLoadingNextPlatformTour,
    nextPlatformTourError,
    fetchNextTour,
    countdown,
    countdownType,
  };
};
