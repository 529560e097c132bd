import { Linking } from 'react-native';

/** Addresses come from outside, and a browser would run a script that is written as one. */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

const DOUBLE_PRESS_MS = 500;
let last = { address: '', at: 0 };

/** Opens a web page outside the app: in the system's browser, or in a new tab. */
export const openPageOrThrow = async (address: string) => {
  if (!isWebAddress(address)) throw new Error('That is no web address');
  const at = Date.now();
  const isDoublePress = address === last.address && Math.abs(at - last.at) < DOUBLE_PRESS_MS;
  last = { address, at };
  if (isDoublePress) return;
  // The system's own error names the address, which may hold a password.
  await Linking.openURL(address).catch(() => {
    // Whoever tries again at once must hear of it again.
    last = { address: '', at: 0 };
    throw new Error('The page could not be opened');
  });
};
