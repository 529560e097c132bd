import { openTab } from './tab';
import { isWebAddress } from './contract';

const DOUBLE_PRESS_MS = 500;
let last = { address: '', at: 0 };

/** Opens a web page outside the app: in the system's browser, or in a new tab. */
export const openExternalPageOrThrow = async (address: string) => {
  if (!isWebAddress(address)) throw new Error('That is no web address');
  const at = Date.now();
  const isDoublePress = address === last.address && Math.abs(at - last.at) < DOUBLE_PRESS_MS;
  last = { address, at };
  if (isDoublePress) return;
  try {
    await openTab(address);
  } catch (error) {
    // Forgets this press, so that an immediate second try isn't ignored but reports the error again.
    last = { address: '', at: 0 };
    throw error;
  }
};
