import i18n from 'i18next';
import { useEffect, useRef, useSyncExternalStore } from 'react';

/** Emitted after `languageChanged`, for components that weren't listening yet when the language changed. */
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
 * Re-renders components that missed a language change, because they had rendered but weren't listening yet.
 * Call this hook in a parent of these components, because its effects run after theirs.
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
