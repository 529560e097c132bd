import { Linking } from 'react-native';

/** Browsers open the address in the tab that is named, by default in a new one. */
export const openURL = (address: string, target = '_blank') => {
  const open: (address: string, target: string) => Promise<unknown> = Linking.openURL;
  // Whoever has nothing that can open the address stays where they are.
  open.call(Linking, address, target).catch(() => {});
};
