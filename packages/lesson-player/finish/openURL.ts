import { Linking } from 'react-native';
import { showErrorToast } from '@talkvane/components';

/** Opens a URL. In browsers, `target` names the tab; by default, it is a new one. */
export const openURL = (url: string, target = '_blank') => {
  const open: (url: string, target: string) => Promise<unknown> = Linking.openURL;
  open.call(Linking, url, target).catch(showErrorToast);
};
