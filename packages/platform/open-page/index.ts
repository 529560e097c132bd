import { Linking } from 'react-native';

/** Addresses come from outside, and a browser would run a script that is written as one. */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** Opens a web page outside the app: in the system's browser, or in a new tab. */
export const openPage = async (address: string) => {
  if (!isWebAddress(address)) throw new Error('That is no web address');
  // The system's own error names the address, which may hold a password.
  await Linking.openURL(address).catch(() => {
    throw new Error('The page could not be opened');
  });
};
