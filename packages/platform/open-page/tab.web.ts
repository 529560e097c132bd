import { isWebUrl, PopupBlockedError } from './contract';
import type { ReservedTab } from './tab';

/**
 * Opens a tab that has no access to the app's page. The "noopener" option would do the same, but
 * `window.open` then doesn't return whether a tab was opened.
 */
const newTab = (url = '') => {
  const tab = window.open(url, '_blank');
  if (tab && tab !== window) tab.opener = null;
  return tab;
};

const hasTypedText = () =>
  [...document.querySelectorAll<HTMLInputElement>('input:not([type=checkbox]), textarea')].some(
    ({ value }) => value,
  );

export const openTab = async (url: string) => {
  const tab = newTab(url);
  // Some in-app browsers have no tabs, and load the page in place of the app. The app stops the loading if
  // the student would lose a typed text.
  const isTextLost = tab === window && hasTypedText();
  if (isTextLost) window.stop();
  if (!tab || isTextLost) throw new PopupBlockedError();
};

/** Opens an empty tab before its URL is fetched, because Safari opens no tabs after a request. */
export const reserveTab = (): ReservedTab | undefined => {
  const tab = newTab();
  if (!tab || tab === window) return undefined;
  return {
    show: (url) => {
      if (!isWebUrl(url)) throw new Error('This is not a web address');
      tab.location.replace(url);
    },
    close: () => tab.close(),
  };
};
