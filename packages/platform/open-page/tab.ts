import { Linking } from 'react-native';

/** Opens a page in the system's browser, or in another app that handles its URL. */
export const openTab = async (url: string) => {
  await Linking.openURL(url).catch(() => {
    // Replaces the system's error, because it contains the URL, which may include a password.
    throw new Error('The page could not be opened');
  });
};

export type ReservedTab = { show: (url: string) => void; close: () => void };

/** Always `undefined`: phones can open a page at any time, so there is no need to reserve a tab. */
export const reserveTab = (): ReservedTab | undefined => undefined;
