import { useEffect, useEffectEvent, useRef } from 'react';
import { showErrorToast } from '@talkvane/components';

/** Shows a toast if a query fails that was started by a press. `reset` lets the next press fetch again. */
export const useQueryErrorToast = (error: unknown, reset?: () => void, isRequested = true) => {
  /** The last shown error. A query returns it once more before it refetches, but it is shown only once. */
  const shownError = useRef<unknown>(undefined);
  const showNewError = useEffectEvent(() => {
    if (!error || error === shownError.current) return;
    shownError.current = error;
    if (!isRequested) return;
    showErrorToast();
    reset?.();
  });
  useEffect(() => showNewError(), [error]);
};
