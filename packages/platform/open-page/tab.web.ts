import { isWebAddress, NoTabError } from './contract';
import type { HeldTab } from './tab';

/**
 * Asked for "noopener" a browser doesn't say whether it opened a tab. So the new page loses sight of ours
 * by hand, before it loads.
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
  // Browsers within chat apps can have a single window, which is on its way to the other page by now.
  const isTextLost = tab === window && holdsTypedText();
  if (isTextLost) window.stop();
  if (!tab || isTextLost) throw new NoTabError();
};

/**
 * An empty tab for a page whose address must be asked for first. Safari opens none once a request
 * lies between it and the press.
 */
export const holdTab = (): HeldTab | undefined => {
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
