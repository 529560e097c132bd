import { isWebAddress, PopupBlockedError } from './contract';
import type { ReservedTab } from './tab';

/**
 * Opens a tab and removes its `opener` before the page loads. The "noopener" option would do the same, but
 * then browsers don't say whether a tab was opened.
 */
const newTab = (address = '') => {
  const tab = window.open(address, '_blank');
  if (tab && tab !== window) tab.opener = null;
  return tab;
};

const holdsTypedText = () =>
  [...document.querySelectorAll<HTMLInputElement>('input:not([type=checkbox]), textarea')].some(
    ({ value }) => value,
  );

export const openTab = async (address: string) => {
  const tab = newTab(address);
  // In-app browsers can have a single window, where the new page would replace the app. Loading it is stopped
  // if the student would lose typed text.
  const isTextLost = tab === window && holdsTypedText();
  if (isTextLost) window.stop();
  if (!tab || isTextLost) throw new PopupBlockedError();
};

/** Opens an empty tab before the address is fetched, because Safari opens none after a request. */
export const reserveTab = (): ReservedTab | undefined => {
  const tab = newTab();
  if (!tab || tab === window) return undefined;
  return {
    show: (address) => {
      if (!isWebAddress(address)) throw new Error('That is no web address');
      tab.location.replace(address);
    },
    close: () => tab.close(),
  };
};
