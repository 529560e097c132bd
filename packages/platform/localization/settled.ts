import i18n from 'i18next';
import { useEffect, useRef, useSyncExternalStore } from 'react';

/** An event for components that have missed i18next's `languageChanged`. */
export const SETTLED = 'languageSettled';

let changeCount = 0;
i18n.on('languageChanged', () => {
  changeCount += 1;
});

const subscribe = (onChange: () => void) => {
  i18n.on('languageChanged', onChange);
  return () => i18n.off('languageChanged', onChange);
};

/**
 * Re-renders components that missed a language change between their render and their effects. Call this hook
 * in the component that provides the texts, because its effects run after its children's.
 */
export const useEmitLanguageSettled = () => {
  const renderedCount = useSyncExternalStore(subscribe, () => changeCount);
  const lastNotified = useRef(renderedCount);
  useEffect(() => {
    if (lastNotified.current === renderedCount) return;
    lastNotified.current = renderedCount;
    i18n.emit(SETTLED);
  }, [renderedCount]);
};
