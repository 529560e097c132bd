import { useEffect } from 'react';
import { useDeferUpdates } from '../open-dialogs';

const confirmLeaving = (event: BeforeUnloadEvent) => {
  event.preventDefault();
  // Chrome 118 and older only ask whether to leave the page if `returnValue` is set.
  event.returnValue = true;
};

/**
 * Marks work that would be lost with the screen. The browser then asks before the student leaves the page.
 * Several quick presses of Back would otherwise skip the app's own question.
 */
export const useUnsaved = (isUnsaved: boolean) => {
  useDeferUpdates(isUnsaved);
  useEffect(() => {
    if (!isUnsaved) return;
    window.addEventListener('beforeunload', confirmLeaving);
    return () => window.removeEventListener('beforeunload', confirmLeaving);
  }, [isUnsaved]);
};
