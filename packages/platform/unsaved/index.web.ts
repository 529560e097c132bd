import { useEffect } from 'react';
import { useDeferUpdates } from '../open-dialogs';

const confirmLeaving = (event: BeforeUnloadEvent) => {
  event.preventDefault();
  // Chrome 118 and older only ask whether to leave the page if `returnValue` is set.
  event.returnValue = true;
};

/**
 * Marks work that would be lost if the student left the page, so that the browser asks first. The app's own
 * question isn't enough, because several quick presses of Back skip it.
 */
export const useUnsaved = (isUnsaved: boolean) => {
  useDeferUpdates(isUnsaved);
  useEffect(() => {
    if (!isUnsaved) return;
    window.addEventListener('beforeunload', confirmLeaving);
    return () => window.removeEventListener('beforeunload', confirmLeaving);
  }, [isUnsaved]);
};
