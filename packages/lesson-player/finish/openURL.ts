import { Linking } from 'react-native';
import { showFailure } from '@talkvane/components';

/** Browsers open the address in the tab that is named, by default in a new one. */
export const openURL = (address: string, target = '_blank') => {
  const open: (address: string, target: string) => Promise<unknown> = Linking.openURL;
  open.call(Linking, address, target).catch(showFailure);
};
