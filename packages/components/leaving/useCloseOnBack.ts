import { useBackButton } from './useBackButton';
import { useBrowserBack } from './useBrowserBack';

/** Makes Android's and the browser's Back buttons close an open part of a screen that isn't a `Modal`. */
export const useCloseOnBack = (isOpen: boolean, close: () => void) => {
  useBackButton(isOpen && close);
  useBrowserBack(isOpen, close);
};
