import { useEffect, useEffectEvent, useRef } from 'react';
import { showErrorToast } from '@talkvane/components';

/** Shows an error toast when a query fails after the student's press, and then calls `reset`. */
export const useQueryErrorToast = (error: unknown, reset?: () => void, isRequested = true) => {
  /** Prevents a second toast for the same error. */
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
