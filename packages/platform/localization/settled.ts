import i18n from 'i18next';
import { useEffect, useRef, useSyncExternalStore } from 'react';

/** The event that follows a language change, once all rendered components listen for it. */
export const SETTLED = 'languageSettled';

let changes = 0;
i18n.on('languageChanged', () => {
  changes += 1;
});

const subscribe = (onChange: () => void) => {
  i18n.on('languageChanged', onChange);
  return () => i18n.off('languageChanged', onChange);
};

/**
 * Updates components that missed a language change, because they only start listening some time after their
 * render. Used by the components that provide the texts, because their effects run last.
 */
export const useSettledLanguage = () => {
  const seen = useSyncExternalStore(subscribe, () => changes);
  const lastNotified = useRef(seen);
  useEffect(() => {
    if (lastNotified.current === seen) return;
    lastNotified.current = seen;
    i18n.emit(SETTLED);
  }, [seen]);
};
