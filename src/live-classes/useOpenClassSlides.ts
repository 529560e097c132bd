import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { Platform } from 'react-native';
import { isWebAddress, openPage, reportError } from '@talkvane/platform';
import { RootRoute } from '../navigation/routes';

/** Shows the slides of a class within the app; Android's web view has no reader for them. */
export const useOpenClassSlides = () => {
  const { navigate } = useNavigation();
  const openClassSlides = useCallback(
    (address: string | null | undefined, title = '') => {
      if (!address || !isWebAddress(address)) return;
      if (Platform.OS === 'android') openPage(address).catch(reportError);
      else navigate(RootRoute.WEB_VIEW, { url: address, title });
    },
    [navigate],
  );
  return { openClassSlides };
};
