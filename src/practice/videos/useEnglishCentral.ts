import { showErrorToast } from '@talkvane/components';
import { ECNotification, log, videoLessons } from '@talkvane/platform';
import { useStableCallbacks } from '@talkvane/utils';
import { useCallback, useEffect, useEffectEvent } from 'react';
import type { ImmersionCourse } from '../immersion-course';
import { useEnglishCentralLogin } from './useEnglishCentralLogin';
import { useEnglishCentralReducer, type OpenVideo } from './useEnglishCentralReducer';

/** Opens videos in the provider's player, one at a time, and calls `onClosed` with the closed video. */
export const useEnglishCentral = (onClosed: (video: OpenVideo) => unknown) => {
  const [{ loading, currentActivity }, dispatch] = useEnglishCentralReducer();
  const cancel = useCallback(() => {
    dispatch({ type: 'CLOSE_ACTIVITY' });
    showErrorToast();
  }, [dispatch]);
  const { ecLoggedIn, ecLoginFail, loginEC, resetLogin } = useEnglishCentralLogin();
  const dialogToOpen = loading ? currentActivity?.dialogId : undefined;

  // After a failed sign-in to the provider, also cancels the video that is waiting to open. Otherwise, the
  // next effect would sign in again at once.
  useEffect(() => {
    if (!ecLoginFail) return;
    cancel();
    resetLogin();
  }, [ecLoginFail, cancel, resetLogin]);

  useEffect(() => {
    if (!dialogToOpen || ecLoggedIn) return;
    loginEC().catch((error) => {
      log.error('Error on EC login', error);
      cancel();
    });
  }, [dialogToOpen, ecLoggedIn, loginEC, cancel]);

  useEffect(() => {
    if (!dialogToOpen || !ecLoggedIn) return;
    videoLessons.startPlayerWithDialogId(dialogToOpen).then(
      () => dispatch({ type: 'OPEN_ACTIVITY', now: Date.now() }),
      (error) => {
        log.error('Could not start EC activity', error);
        cancel();
        resetLogin();
      },
    );
  }, [dialogToOpen, ecLoggedIn, dispatch, cancel, resetLogin]);

  // Every carousel is notified when a player closes, even if another carousel has opened it.
  const close = useEffectEvent(() => {
    if (!currentActivity) return;
    void onClosed(currentActivity);
    dispatch({ type: 'CLOSE_ACTIVITY' });
  });
  useEffect(() => videoLessons.addListener(ECNotification.CLOSED_PLAYER, () => close()), []);

  const actions = useStableCallbacks({
    startActivityWithItem: ({ id, mediaData }: ImmersionCourse) => {
      if (currentActivity) return;
      const dialogId = Number(mediaData);
      if (!dialogId) return showErrorToast();
      dispatch({ type: 'LOAD_ACTIVITY', payload: { id, dialogId } });
    },
  });
  return { currentActivity, loading, ...actions };
};
