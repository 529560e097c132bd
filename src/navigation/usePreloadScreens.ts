import { canPreload } from '@talkvane/platform';
import type { PreloadableComponent } from '@talkvane/utils';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

const QUIET_MS = 2000;
const pause = () => new Promise((done) => setTimeout(done, QUIET_MS));

/**
 * Preloads the code of the next screens one by one, once no query is fetching. Returns whether all have
 * loaded. The list must keep its identity, because a new one starts over.
 */
export const usePreloadScreens = (parts: Pick<PreloadableComponent<object>, 'preload'>[]) => {
  const queryClient = useQueryClient();
  const [isDone, setIsDone] = useState(false);
  useEffect(() => {
    if (!canPreload()) return;
    let isMounted = true;
    const fetchAll = async () => {
      do await pause();
      while (isMounted && queryClient.isFetching());
      for (const part of parts) if (isMounted) await part.preload();
      if (isMounted) setIsDone(true);
    };
    void fetchAll();
    return () => {
      isMounted = false;
    };
  }, [parts, queryClient]);
  return isDone;
};
