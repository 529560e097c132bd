import { useNavigation } from '@react-navigation/native';
import { Platform } from 'react-native';
import { openExternalPage } from '@talkvane/components';
import { RootRoute } from '../navigation/routes';

/**
 * Opens a class's slides in the app on iOS, and in a browser elsewhere. The slides are PDFs, which neither
 * Android's web view nor an iframe can display.
 */
export const useOpenClassSlides = () => {
  const { navigate } = useNavigation();
  const openClassSlides = (url: string | null | undefined, title = '') => {
    if (!url) return;
    if (Platform.OS === 'ios') navigate(RootRoute.WEB_VIEW, { url, title });
    else openExternalPage(url);
  };
  return { openClassSlides };
};
