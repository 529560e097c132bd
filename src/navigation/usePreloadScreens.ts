import { canPreload } from '@talkvane/platform';
import type { PreloadableComponent } from '@talkvane/utils';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

const QUIET_MS = 2000;
const pause = () => new Promise((done) => setTimeout(done, QUIET_MS));

/**
 * Preloads the code of the next screens one by one, once no query is fetching. Returns whether all have
 * loaded. Pass the same array on each render, because a new array restarts the preloading.
 */
export const usePreloadScreens = (screens: Pick<PreloadableComponent<object>, 'preload'>[]) => {
  const queryClient = useQueryClient();
  const [isDone, setIsDone] = useState(false);
  useEffect(() => {
    if (!canPreload()) return;
    let isMounted = true;
    const preloadAll = async () => {
      do await pause();
      while (isMounted && queryClient.isFetching());
      for (const screen of screens) if (isMounted) await screen.preload();
      if (isMounted) setIsDone(true);
    };
    void preloadAll();
    return () => {
      isMounted = false;
    };
  }, [screens, queryClient]);
  return isDone;
};
