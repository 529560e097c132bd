import { useNavigation } from '@react-navigation/native';
import { Platform } from 'react-native';
import { openPage } from '@talkvane/components';
import { RootRoute } from '../navigation/routes';

/**
 * Shows the slides of a class: within the app on iPhones, in a browser elsewhere. They are PDFs,
 * which neither Android's web view nor a page's frame can show.
 */
export const useOpenClassSlides = () => {
  const { navigate } = useNavigation();
  const openClassSlides = (address: string | null | undefined, title = '') => {
    if (!address) return;
    if (Platform.OS === 'ios') navigate(RootRoute.WEB_VIEW, { url: address, title });
    else openPage(address);
  };
  return { openClassSlides };
};
