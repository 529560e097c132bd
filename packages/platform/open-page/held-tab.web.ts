import { isWebAddress } from '.';
import type { HeldTab } from './held-tab';

/**
 * An empty tab for a page whose address must be asked for first. Safari opens none once a request
 * lies between it and the press.
 */
export const holdTab = (): HeldTab | undefined => {
  const tab = window.open('', '_blank');
  if (!tab) return undefined;
  tab.opener = null;
  return {
    show: (address) => {
      if (!isWebAddress(address)) throw new Error('That is no web address');
      tab.location.replace(address);
    },
    close: () => tab.close(),
  };
};
