import { onlineManager } from '@tanstack/react-query';
import { useAtom } from 'jotai';
import { useCallback } from 'react';
import { homeScreenRefreshAtom } from '../live-classes/state/cells';
import { usePrivateClassTrack } from '../private-classes/usePrivateClassTrack';
import { usePrivateClassTrackLessons } from '../private-classes/usePrivateClassTrackLessons';
import { useUserProgressContext } from '../session';

const OFFLINE_PATIENCE_MS = 2000;

/**
 * Without a connection requests are kept until it is back. They then run by themselves, so nobody
 * need watch a spinner for them.
 */
const untilOffline = () => {
  let stop = () => {};
  const ended = new Promise<void>((done) => {
    const look = () => {
      if (!onlineManager.isOnline()) setTimeout(done, OFFLINE_PATIENCE_MS);
    };
    stop = onlineManager.subscribe(look);
    look();
  });
  return { ended, stop };
};

export const useHomeRefresh = () => {
  const [isRefreshing, setRefreshing] = useAtom(homeScreenRefreshAtom);
  const { updateUserProgress } = useUserProgressContext();
  const { refetch: refetchTrack, isEnabled: hasTracks } = usePrivateClassTrack();
  const { refetch: refetchLessons, isEnabled: hasTrack } = usePrivateClassTrackLessons();
  const refresh = useCallback(async () => {
    setRefreshing(true);
    const offline = untilOffline();
    const answers = Promise.allSettled([
      updateUserProgress(),
      // Asked for nobody, they would fail.
      hasTracks && refetchTrack(),
      hasTrack && refetchLessons(),
    ]);
    await Promise.race([answers, offline.ended]);
    offline.stop();
    setRefreshing(false);
  }, [setRefreshing, updateUserProgress, hasTracks, refetchTrack, hasTrack, refetchLessons]);
  return { isRefreshing, refresh };
};
