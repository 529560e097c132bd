import { Linking } from 'react-native';

/** Opens a page in the system's browser, or in the app that it belongs to. */
export const openTab = async (address: string) => {
  await Linking.openURL(address).catch(() => {
    // The system's own error names the address, which may hold a password.
    throw new Error('The page could not be opened');
  });
};

export type HeldTab = { show: (address: string) => void; close: () => void };

/** Phones open a page at any time. */
export const holdTab = (): HeldTab | undefined => undefined;
