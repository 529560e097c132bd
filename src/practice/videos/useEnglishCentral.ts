import { showFailure } from '@talkvane/components';
import { ECNotification, log, videoLessons } from '@talkvane/platform';
import { useSteadyActions } from '@talkvane/utils';
import { useCallback, useEffect, useEffectEvent } from 'react';
import type { ImmersionCourse } from '../immersion-course';
import { useEnglishCentralLogin } from './useEnglishCentralLogin';
import { useEnglishCentralReducer, type OpenVideo } from './useEnglishCentralReducer';

/** Opens videos in the provider's player, one at a time, and tells which one was closed. */
export const useEnglishCentral = (onClosed: (video: OpenVideo) => unknown) => {
  const [{ loading, currentActivity }, dispatch] = useEnglishCentralReducer();
  const giveUp = useCallback(() => {
    dispatch({ type: 'CLOSE_ACTIVITY' });
    showFailure();
  }, [dispatch]);
  const { ecLoggedIn, ecLoginFail, loginEC, forgetLogin } = useEnglishCentralLogin();
  const dialogToOpen = loading ? currentActivity?.dialogId : undefined;

  // Both at once: a video that is still to open would sign in anew.
  useEffect(() => {
    if (!ecLoginFail) return;
    giveUp();
    forgetLogin();
  }, [ecLoginFail, giveUp, forgetLogin]);

  useEffect(() => {
    if (!dialogToOpen || ecLoggedIn) return;
    loginEC().catch((error) => {
      log.error('Error on EC login', error);
      giveUp();
    });
  }, [dialogToOpen, ecLoggedIn, loginEC, giveUp]);

  useEffect(() => {
    if (!dialogToOpen || !ecLoggedIn) return;
    videoLessons.startPlayerWithDialogId(dialogToOpen).then(
      () => dispatch({ type: 'OPEN_ACTIVITY', now: Date.now() }),
      (error) => {
        log.error('Could not start EC activity', error);
        giveUp();
        forgetLogin();
      },
    );
  }, [dialogToOpen, ecLoggedIn, dispatch, giveUp, forgetLogin]);

  // Every carousel hears of every player.
  const close = useEffectEvent(() => {
    if (!currentActivity) return;
    void onClosed(currentActivity);
    dispatch({ type: 'CLOSE_ACTIVITY' });
  });
  useEffect(() => videoLessons.addListener(ECNotification.CLOSED_PLAYER, () => close()), []);

  const actions = useSteadyActions({
    startActivityWithItem: ({ id, mediaData }: ImmersionCourse) => {
      if (currentActivity) return;
      const dialogId = Number(mediaData);
      if (!dialogId) return showFailure();
      dispatch({ type: 'LOAD_ACTIVITY', payload: { id, dialogId } });
    },
  });
  return { currentActivity, loading, ...actions };
};
