import { Linking } from 'react-native';

/** Opens a page in the system's browser, or in the app that it belongs to. */
export const openTab = async (url: string) => {
  await Linking.openURL(url).catch(() => {
    // The system's own error isn't passed on, because it contains the URL, which may include a password.
    throw new Error('The page could not be opened');
  });
};

export type ReservedTab = { show: (url: string) => void; close: () => void };

/** Always `undefined`: phones can open a page at any time, so there is no need to reserve a tab. */
export const reserveTab = (): ReservedTab | undefined => undefined;
