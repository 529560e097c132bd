import { NavigationContext } from '@react-navigation/native';
import { isWebPlatform } from '@talkvane/themes';
import { useLatest } from '@talkvane/utils';
import { useContext, useEffect } from 'react';
import { BackHandler } from 'react-native';

/**
 * Calls `onBack` when Android's Back button is pressed on this screen. If `onBack` is false, the button works
 * as usual.
 */
export const useBackButton = (onBack: (() => void) | false) => {
  const navigation = useContext(NavigationContext);
  const isHandled = !!onBack && !isWebPlatform;
  const latest = useLatest(onBack);
  useEffect(() => {
    if (!isHandled) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      // If another screen covers this one, that screen handles the Back button.
      if (navigation?.isFocused() === false) return false;
      if (latest.current) latest.current();
      return true;
    });
    return () => listener.remove();
  }, [isHandled, navigation, latest]);
};
