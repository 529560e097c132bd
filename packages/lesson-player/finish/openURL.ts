import { Linking } from 'react-native';
import { showErrorToast } from '@talkvane/components';

/** Opens a URL. In browsers, `target` names the tab; by default, it is a new one. */
export const openURL = (address: string, target = '_blank') => {
  const open: (address: string, target: string) => Promise<unknown> = Linking.openURL;
  open.call(Linking, address, target).catch(showErrorToast);
};
