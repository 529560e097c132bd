import i18n from 'i18next';
import { useEffect, useRef, useSyncExternalStore } from 'react';

/** Tells that all that is drawn by now can hear of a change. */
export const SETTLED = 'languageSettled';

let changes = 0;
i18n.on('languageChanged', () => {
  changes += 1;
});

const subscribe = (tell: () => void) => {
  i18n.on('languageChanged', tell);
  return () => i18n.off('languageChanged', tell);
};

/**
 * For whoever provides the texts. A component listens only some time after it has been drawn: one
 * that is drawn just before the language changes would keep the old one. Our own drawing comes after
 * its, so that then all are told again.
 */
export const useSettledLanguage = () => {
  const seen = useSyncExternalStore(subscribe, () => changes);
  const told = useRef(seen);
  useEffect(() => {
    if (told.current === seen) return;
    told.current = seen;
    i18n.emit(SETTLED);
  }, [seen]);
};
